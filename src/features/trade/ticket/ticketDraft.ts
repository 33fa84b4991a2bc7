import type { ActiveAccount } from '@/model/account';
import type { PriceTick } from '@/model/market';
import type { Decimal, TradeRequest, TradeScreenParams } from '@/model/trade';
import { isTimeGiven } from '@/pure/dates';
import type { RootState } from '@/store';
import { fitLevel, toNumber } from '../shared/prices';
import { type Draft, expDateOf } from '../shared/draft';
import { firstTicketLot } from '../shared/lots';

export type DraftChange = (fields: Partial<Draft>) => void;

const levelText = (level?: Decimal) => (toNumber(level) > 0 ? String(level) : undefined);

export const ticketDraft = (params: TradeScreenParams, state: RootState): Draft => {
  const { status, cmd = 'buy', stopLoss, takeProfit, openPrice, expired_time } = params;
  const expires = isTimeGiven(expired_time);
  /** For an order without this level, it starts at the order's own price. */
  const startOf = (given?: Decimal) =>
    levelText(given) ?? (given !== undefined ? levelText(openPrice) : undefined);
  return {
    side: (status || cmd).includes('buy') ? 'buy' : 'sell',
    lot: params.volume ?? firstTicketLot(state),
    isPending: params.type === 'edit-order-pending' || params.signalRange === 'out_range',
    entry: levelText(openPrice ?? params.entry) ?? '',
    sl: levelText(stopLoss),
    tp: levelText(takeProfit),
    starts: { sl: startOf(stopLoss), tp: startOf(takeProfit) },
    expires,
    expiry: expires ? expired_time : undefined,
  };
};

/** With the first quote, the levels get its decimals. */
export const fitToQuote = (draft: Draft, { bid, digit }: PriceTick): Draft => {
  const fit = (level?: string) => fitLevel(level, digit) || undefined;
  const { entry, sl, tp, starts, isPending } = draft;
  return {
    ...draft,
    entry: fit(entry) ?? (isPending ? bid : ''),
    sl: fit(sl),
    tp: fit(tp),
    starts: { sl: fit(starts.sl), tp: fit(starts.tp) },
  };
};

/** The entry after the pending switch has changed. */
export const firstEntry = (isOn: boolean, { entry }: TradeScreenParams, quote?: PriceTick) => {
  if (entry) return quote ? fitLevel(entry, quote.digit) : entry;
  return isOn ? (quote?.bid ?? '') : '';
};

export const toRequest = (
  draft: Draft,
  params: TradeScreenParams,
  { ask, bid }: PriceTick,
  account: ActiveAccount,
): TradeRequest => {
  const { symbolId: symbol, type, ticket } = params;
  const { isPending } = draft;
  const none = type ? 0 : '0';
  const common = {
    ask,
    bid,
    symbol,
    // The user may have typed ".5".
    lot: toNumber(draft.lot),
    sl: draft.sl || none,
    tp: draft.tp || none,
    price: draft.entry || undefined,
    expDate: expDateOf(draft),
    type_trade: params.type_trade,
    isDemo: !!account.is_demo_account,
    showPending: isPending,
    initialParams: params,
    useAdr: draft.isAdrOpen ? 'Yes' : 'No',
  } as const;

  if (type) return { ...common, submitType: type === 'edit-order' ? 'modify' : type, ticket };
  return {
    ...common,
    submitType: draft.side === 'buy' ? 'buy' : 'sell',
    mode: isPending ? 'pending' : undefined,
    sl_type: 'price',
    signal_id: params.signal_id,
  };
};
