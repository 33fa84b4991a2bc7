import type { ActiveAccount } from '@/model/account';
import type { PriceTick } from '@/model/market';
import type { Decimal, TradeRequest, TradeScreenParams } from '@/model/trade';
import { hasExpiry } from '@/pure/dates';
import type { RootState } from '@/store';
import { fitLevel, toNumber } from '../shared/calculations';
import { sentExpiry } from '../shared/expiry';
import { firstTicketLot } from '../shared/lots';

/** What the ticket shows, and so what it sends. A level is "" while it is off. */
export interface TicketForm {
  /** "buy" or "sell"; in an edit, the order's command. */
  mode: string;
  lot: Decimal;
  showPending: boolean;
  price: string;
  /** In server time; "" for none. */
  expiry: string;
  showTp: boolean;
  tp: string;
  showSl: boolean;
  sl: string;
  isRangeOpen: boolean;
  /** The levels have the quote's decimals. */
  isFitted: boolean;
}

export type FormChange = (fields: Partial<TicketForm>) => void;

const levelText = (level?: Decimal) => (toNumber(level) > 0 ? String(level) : '');

export const initialForm = (params: TradeScreenParams, state: RootState): TicketForm => {
  const { status, entry } = params;
  const showPending = params.type === 'edit-order-pending' || params.signalRange === 'out_range';
  const [tp, sl] = [levelText(params.takeProfit), levelText(params.stopLoss)];
  return {
    mode: status ? status.replace('potential_', '') : (params.cmd ?? 'buy'),
    lot: params.volume ?? firstTicketLot(state),
    showPending,
    price: levelText(params.openPrice ?? entry),
    expiry: orderExpiry(params),
    showTp: !!tp,
    tp,
    showSl: !!sl,
    sl,
    isRangeOpen: false,
    isFitted: false,
  };
};

/** With the first quote. */
export const fitToQuote = (form: TicketForm, { bid, digit }: PriceTick): TicketForm => ({
  ...form,
  price: fitLevel(form.price, digit) || (form.showPending ? bid : ''),
  tp: fitLevel(form.tp, digit),
  sl: fitLevel(form.sl, digit),
  isFitted: true,
});

/** The entry after the pending switch has changed. */
export const firstEntry = (isOn: boolean, { entry }: TradeScreenParams, quote?: PriceTick) => {
  if (entry) return quote ? fitLevel(entry, quote.digit) : entry;
  return isOn ? (quote?.bid ?? '') : '';
};

/** Where a stop loss or take profit starts when it is switched on. `given` is the order's or the signal's own. */
export const firstLevel = (given: Decimal | undefined, { openPrice }: TradeScreenParams, quote: PriceTick) =>
  fitLevel(given, quote.digit) || (given !== undefined && fitLevel(openPrice, quote.digit)) || quote.bid;

export const orderExpiry = ({ expired_time = '' }: TradeScreenParams) =>
  hasExpiry(expired_time) ? expired_time : '';

/** A new order needs a lot, an edit a change, and both a price wherever a switch is on. */
export const canSubmit = (form: TicketForm, params: TradeScreenParams) => {
  const prices = [form.showPending && form.price, form.showTp && form.tp, form.showSl && form.sl];
  if (prices.some((price) => price !== false && !(toNumber(price) > 0))) return false;
  if (!params.type) return toNumber(form.lot) > 0;
  const differs = (level: string, given?: Decimal) => (toNumber(level) || 0) !== (toNumber(given) || 0);
  return (
    differs(form.sl, params.stopLoss) ||
    differs(form.tp, params.takeProfit) ||
    differs(form.price, params.openPrice) ||
    form.expiry !== orderExpiry(params)
  );
};

export const toRequest = (
  form: TicketForm,
  params: TradeScreenParams,
  { ask, bid }: PriceTick,
  account: ActiveAccount,
): TradeRequest => {
  const { symbolId: symbol, type, ticket } = params;
  const { showPending } = form;
  const none = type ? 0 : '0';
  const common = {
    ask,
    bid,
    symbol,
    // As typed it may be ".5".
    lot: toNumber(form.lot),
    sl: form.sl || none,
    tp: form.tp || none,
    price: form.price || undefined,
    expDate: showPending ? sentExpiry(form.expiry) : undefined,
    type_trade: params.type_trade,
    isDemo: !!account.is_demo_account,
    showPending,
    initialParams: params,
    useAdr: form.isRangeOpen ? 'Yes' : 'No',
  } as const;

  if (type) return { ...common, submitType: type === 'edit-order' ? 'modify' : type, ticket };
  return {
    ...common,
    submitType: form.mode === 'buy' ? 'buy' : 'sell',
    mode: showPending ? 'pending' : undefined,
    sl_type: 'price',
    signal_id: params.signal_id,
  };
};
