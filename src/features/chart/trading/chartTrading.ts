import type { Id } from '@/model/api';
import type { ChartEvent, ProposedOrder } from '@/model/chartMessages';
import type { PriceTick, TradeOrder } from '@/model/market';
import type { TradingSignal } from '@/model/signals';
import type { Decimal, Side, TradeReply } from '@/model/trade';
import type { Draft, Level } from '@/features/trade/shared/draft';
import { isNewOrder, orderKind } from '@/features/trade/shared/orderKind';
import { tellGone } from '@/features/trade/shared/tradeNotices';
import { calculatePrice, isSet, priceText } from '@/features/trade/shared/prices';
import { store } from '@/store';
import { productFinder } from '@/store/productFinder';
import { activeAccountSelector } from '@/store/selectors';
import { firstLot } from '@/features/trade/shared/lots';
import { offerTour, trackChartMixpanel } from '../reports';
import { isOneClickSelector } from '../saved/preferences';
import { createState } from '../state';
import { createTimers } from '../timers';
import { dragLevels, marketDraft, orderDraft, pendingDraft, proposalOf, signalDraft } from './draft';
import { createDraftLines } from './draftLines';
import { showChartToast, showDragHint, showSignalHint } from './notices';
import { createOrderBook } from './orderBook';
import { createOrderLines, type Post } from './orderLines';
import { hasLevels, isPendingOrder } from './orders';
import { type ChartTradeRequest, oneClickRequest, orderSummary, resultToast, tradedOrder } from './requests';
import { createOrderSender } from './trades';

/** The sheet over the chart. Only one is open at a time. */
export type ChartSheet =
  | { kind: 'new' }
  | { kind: 'signal'; signal: TradingSignal; proposal: ProposedOrder }
  | { kind: 'edit'; order: TradeOrder }
  | { kind: 'choices' | 'close'; order: TradeOrder }
  | { kind: 'removeLevel'; order: TradeOrder; level: Level };

interface TradingState {
  sheet?: ChartSheet;
  /** The sheet is active, but shows only once the lines are drawn or the previous sheet has closed. */
  isSheetDelayed?: boolean;
  /** The values of a "new", "signal" or "edit" sheet. */
  draft?: Draft;
  /** From the tap that sends an order until it shows on the chart. */
  isTrading: boolean;
  /** One order's levels are shown alone. */
  isSingledOut: boolean;
}

interface TradingOptions {
  symbol: string;
  productId?: string;
  post: Post;
  indicatorNames: () => string[];
}

const SHEET_DELAY_MS = 500;

export type ChartTrading = ReturnType<typeof createChartTrading>;

/** Everything between a tap on the chart and the order's result. The views only show its state. */
export const createChartTrading = ({ symbol, productId, post, indicatorNames }: TradingOptions) => {
  const state = createState<TradingState>({ isTrading: false, isSingledOut: false });
  let quote: PriceTick | undefined;
  let isMounted = true;
  let isInFront = () => true;
  /** The page can draw orders. */
  let isPageLoaded = false;
  /** The page hasn't been given the latest orders. */
  let isStale = true;

  const book = createOrderBook({
    symbol,
    isOpen: () => isMounted,
    onChange: (filled) => ordersChanged(filled),
  });
  const orders = () => book.orders() ?? [];
  const lines = createOrderLines(post, orders);
  const draftLines = createDraftLines(post, symbol, () => quote);
  /** A sheet's timers are cancelled when another opens. */
  const sheetTimers = createTimers();
  const repeat = createTimers();

  const name = () => productId || productFinder(symbol)?.label || orders()[0]?.symbol_map || symbol;
  const anyLevels = () => orders().some(hasLevels);
  const isCurrent = (sheet: ChartSheet | undefined) => state.get().sheet === sheet;

  // Lines

  const listOrders = () => {
    isStale = false;
    lines.list();
  };
  const redrawLevels = () => (state.get().isSingledOut ? lines.showSingledOut() : lines.showLevelsAfresh());
  const dropProposal = () => {
    post({ event: 'remove_signal' });
    listOrders();
    lines.showLevelsAfresh();
  };
  const restoreLines = () => {
    if (!anyLevels()) state.set({ isSingledOut: false });
    if (isStale && isPageLoaded) {
      listOrders();
      redrawLevels();
    }
    sheetTimers.after(100, lines.normalize);
  };
  const setShowAllSlTp = () => {
    state.set({ isSingledOut: false });
    lines.normalize();
    sheetTimers.after(500, lines.showLevelsAfresh);
  };
  const singleOut = () => anyLevels() && state.set({ isSingledOut: true });

  /**
   * Sends a message twice, as a hosted page that is still restoring may wipe what the first one has drawn.
   * The second is dropped if the user has acted by then.
   */
  const postTwice = (send: () => void, ms: number) => {
    send();
    repeat.after(ms, () => {
      send();
      followDraft();
    });
  };

  const ordersChanged = (filled?: TradeOrder) => {
    isStale = true;
    if (filled && isMounted)
      showChartToast('Pending Order berhasil dieksekusi', orderSummary(filled, name(), quote?.digit));
    const { sheet } = state.get();
    const isOutdated = (held: TradeOrder) =>
      !orders().some(({ ticket, cmd }) => ticket === held.ticket && cmd === held.cmd);
    if (sheet && 'order' in sheet && isOutdated(sheet.order)) {
      closeSheet();
      if (filled?.ticket !== sheet.order.ticket)
        tellGone(sheet.order, isPendingOrder(sheet.order) ? 'pending' : 'open');
    } else if (isPageLoaded && !holdsLines(sheet)) {
      listOrders();
      redrawLevels();
    }
  };

  // Sheets

  const setSheet = (sheet?: ChartSheet, draft?: Draft, isSheetDelayed = false) => {
    sheetTimers.clear();
    repeat.clear();
    draftLines.stop();
    state.set({ sheet, draft, isSheetDelayed });
  };
  const open = (sheet: ChartSheet, { draft, delay = 0, onShown }: OpenOptions = {}) => {
    const show = () => {
      state.set({ isSheetDelayed: false });
      followDraft();
      onShown?.();
    };
    setSheet(sheet, draft, true);
    if (delay) sheetTimers.after(delay, show);
    else show();
  };

  /** Closes the sheet and removes its lines. */
  const closeSheet = () => {
    const { sheet } = state.get();
    if (!sheet) return;
    setSheet();
    if (sheet.kind === 'signal') dropProposal();
    else restoreLines();
  };

  const followDraft = (before?: Draft) => {
    const { sheet, draft } = state.get();
    if (draft && sheet?.kind === 'edit') draftLines.followEdit(draft, before);
    if (draft && sheet?.kind === 'signal') draftLines.followSignal(draft, sheet.proposal.isPending, before);
  };
  const changeDraft = (change: Partial<Draft>) => {
    const { draft } = state.get();
    if (!draft) return;
    repeat.clear();
    state.set({ draft: { ...draft, ...change } });
    followDraft(draft);
  };

  const reportOpenOrder = (isSignal: boolean) =>
    trackChartMixpanel('Product Detail Overview Chart Open Order', {
      'Product Category': productFinder(symbol)?.type,
      'Product Name': productId,
      'Is Open from Signal': isSignal ? 'YES' : 'NO',
    });

  const openChoices = (order: TradeOrder) => {
    singleOut();
    const onShown = () => hasLevels(order) && draftLines.showEstimates(orderDraft(order, quote?.digit));
    open({ kind: 'choices', order }, { delay: SHEET_DELAY_MS, onShown });
  };

  const openEdit = (order: TradeOrder, delay = 0) => {
    offerTour('EDIT_CHART_TUTORIAL');
    singleOut();
    if (hasLevels(order)) showDragHint();
    const onShown = () => {
      const product = productFinder(symbol);
      trackChartMixpanel('Product Detail Overview Chart Order Edit', {
        'Product Category': product?.type,
        'Product Name': product?.product,
      });
    };
    open({ kind: 'edit', order }, { draft: orderDraft(order, quote?.digit), delay, onShown });
  };

  const openClose = (order: TradeOrder, delay = 0) => {
    const action = isPendingOrder(order) ? 'Delete Pending Order' : 'Order Close';
    open(
      { kind: 'close', order },
      { delay, onShown: () => trackChartMixpanel(`Product Detail Overview Chart ${action}`) },
    );
  };

  /** The page's copy may be older than ours. */
  const latest = (order: TradeOrder) =>
    orders().find(({ ticket }) => ticket === Number(order.ticket)) ?? order;

  const handleOrderEvent = (event: ChartEvent) => {
    switch (event.event) {
      case 'request_order': {
        const price = quote ? calculatePrice(quote, Number(event.price)) : event.price;
        const entry = isSet(price) ? priceText(price, quote?.digit) : (quote?.bid ?? '');
        return open({ kind: 'new' }, { draft: pendingDraft(entry, firstLot(store.getState())) });
      }
      case 'edit_order':
        return openChoices(latest(event.data));
      case 'edit_sltp':
        return openEdit(latest(event.data));
      case 'close_order':
        return openClose(latest(event.data));
      case 'close_sltp':
      case 'close_sltp_multiple':
        if (event.event === 'close_sltp') singleOut();
        return open({
          kind: 'removeLevel',
          order: latest(event.data),
          level: event.type === 'SL' ? 'sl' : 'tp',
        });
    }
  };

  const handleDrag = (event: ChartEvent, draft: Draft) => {
    if (event.event === 'move_sltp') changeDraft(dragLevels(draft, event.data, quote?.digit));
    if (event.event === 'move_pending_order' && draft.isPending && isSet(event.data.price))
      changeDraft({ entry: priceText(event.data.price, quote?.digit) });
  };

  // Trades

  const isSeen = () => isMounted && isInFront();
  const { sendOrder, uncover } = createOrderSender({
    symbol,
    book,
    indicatorNames,
    isSeen,
    successToast: (request, reply) => resultToast(request, reply, name(), quote?.digit),
    setTrading: (isTrading) => state.set({ isTrading }),
  });

  /** Sends an order once, however often it is called meanwhile. */
  const tradeEvent = async (request: ChartTradeRequest) => {
    const { sheet, isTrading } = state.get();
    if (isTrading) return;
    const steps = {
      onFailure: () => isCurrent(sheet) && abandonSheet(),
      onSuccess: () => {
        if (!isCurrent(sheet)) return;
        // Changed lines stay where the user has put them until the server lists them there.
        if (isEdit(request)) setSheet();
        else closeSheet();
      },
      onListed: (reply: TradeReply) => redrawTraded(request, reply),
    };
    await sendOrder(request, steps, sheet?.kind === 'signal' ? sheet.signal : undefined);
    // These sheets hold nothing to correct, so they close even while the disclaimer is still open.
    if (isCurrent(sheet) && (sheet?.kind === 'close' || sheet?.kind === 'removeLevel')) closeSheet();
  };

  const abandonSheet = () => {
    const isSignal = state.get().sheet?.kind === 'signal';
    closeSheet();
    if (!isSignal) return;
    restoreLines();
    sheetTimers.after(500, () => {
      setShowAllSlTp();
      post({ event: 'reset_cache_estimate' });
    });
  };

  const redrawTraded = (request: ChartTradeRequest, reply: TradeReply) => {
    if (!isNewOrder(request)) state.set({ isSingledOut: anyLevels() });
    if (isEdit(request)) lines.normalize();
    if (isEdit(request) && orders().length) {
      const login = activeAccountSelector(store.getState()).id;
      lines.update({ ...tradedOrder(request, reply), symbol, login });
    } else lines.showLevelsAfresh();
    isStale = true;
    setTimeout(() => holdsLines(state.get().sheet) || listOrders(), 300);
  };

  return {
    state,
    symbol,
    /** The last known quote, also while none can be read. New levels and entries start at it. */
    lastQuote: () => quote,
    tradeEvent,
    uncover,
    changeDraft,
    closeSheet,
    setShowAllSlTp,
    redrawLevels,
    loadOrders: book.load,
    /** Called when another page may have changed the orders. */
    refreshOrders: async () => {
      if (book.orders()) await book.load(isSeen);
    },

    onBuySell: (side: Side, lot: Decimal) => {
      if (!quote || state.get().sheet) return;
      if (isOneClickSelector(store.getState())) return void tradeEvent(oneClickRequest(side, lot, quote));
      open({ kind: 'new' }, { draft: marketDraft(side, firstLot(store.getState())) });
      reportOpenOrder(false);
    },
    chooseEdit: (order: TradeOrder) => openEdit(order, SHEET_DELAY_MS),
    chooseClose: (order: TradeOrder) => {
      dropProposal();
      openClose(order, SHEET_DELAY_MS);
    },

    onPageEvent: (event: ChartEvent) => {
      const { sheet, draft } = state.get();
      if (!sheet) handleOrderEvent(event);
      else if (draft && holdsLines(sheet)) handleDrag(event, draft);
    },
    onQuote: (next: PriceTick) => {
      quote = next;
      book.readChangeOrder(next);
      const { sheet, draft } = state.get();
      if (sheet?.kind === 'signal') followDraft(draft);
    },

    /** Called once the page has loaded. The orders' levels follow with `drawLevels`. */
    drawOrders: () => {
      isPageLoaded = true;
      if (!holdsLines(state.get().sheet)) listOrders();
    },
    drawLevels: () => {
      const { sheet, isSingledOut } = state.get();
      if (!holdsLines(sheet) && !isSingledOut) lines.showLevels();
    },

    /** A signal chosen on another tab. */
    openSignal: (signal: TradingSignal) => {
      const proposal = proposalOf(
        signal,
        symbol,
        productFinder(symbol)?.label ?? '',
        firstLot(store.getState()),
      );
      reportOpenOrder(true);
      showSignalHint(proposal);
      open({ kind: 'signal', signal, proposal }, { draft: signalDraft(proposal, quote?.digit), delay: 400 });
      postTwice(() => lines.propose(proposal), 2000);
    },
    /** For an order that was chosen on another page or tab. Does nothing if the order is gone by now. */
    openEditOrderBottomsheet: (ticket: Id | undefined) => {
      const order = orders().find((one) => one.ticket === Number(ticket));
      if (!order) return;
      openEdit(order, 100);
      postTwice(() => lines.singleOut(order), 2500);
    },

    /** Called when the page closes. A trade in flight still ends with its toast. */
    onPageClosed: () => {
      setSheet();
      state.set({ isSingledOut: false });
      isPageLoaded = false;
      isStale = true;
    },
    mount: (isPageInFront = isInFront) => {
      isMounted = true;
      isInFront = isPageInFront;
      return () => void (isMounted = false);
    },
  };
};

const isEdit = (request: ChartTradeRequest) => orderKind(request).startsWith('edit');

interface OpenOptions {
  draft?: Draft;
  delay?: number;
  onShown?: () => void;
}

/** Whether the sheet has its own lines on the chart. A redraw or leaving the page would lose them. */
export const holdsLines = (
  sheet: ChartSheet | undefined,
): sheet is ChartSheet & { kind: 'edit' | 'signal' } => sheet?.kind === 'edit' || sheet?.kind === 'signal';
