import type { ProposedOrder } from '@/model/chartMessages';
import type { PriceTick, TradeOrder } from '@/model/market';
import type { TradingSignal } from '@/model/signals';
import type { Decimal } from '@/model/trade';
import { hasExpiry } from '@/pure/dates';
import { renderMinusEstimate, renderPip, SlAlertCalculates } from '@/features/trade/shared/calculations';
import { firstExpiry } from '@/features/trade/shared/expiry';
import { isPendingOrder, isSet, priceText, type Side, sideOf } from './orders';

export type Level = 'sl' | 'tp';
export const LEVEL_NAMES = { tp: 'Take Profit', sl: 'Stop Loss' } as const;

/** The values of an order sheet. They are what it shows and what it sends. */
export interface Draft {
  /** Missing while an order at a picked level may still become either. */
  side?: Side;
  lot: string;
  isPending: boolean;
  entry: string;
  /** Missing while its switch is off. */
  sl?: string;
  tp?: string;
  /** Where a level starts when its switch is turned on: the signal's, the order's, or the last dragged. */
  starts: Partial<Record<Level, string>>;
  expires: boolean;
  /** In server time. Kept while its switch is off. */
  expiry?: string;
  isAdrOpen?: boolean;
}

export const marketDraft = (side: Side, lot: number): Draft => ({
  side,
  lot: String(lot),
  isPending: false,
  entry: '',
  starts: {},
  expires: false,
});

export const pendingDraft = (entry: string, lot: number): Draft => ({
  ...marketDraft('buy', lot),
  side: undefined,
  isPending: true,
  entry,
});

const levelsOf = ({ SL, TP }: { SL: Decimal; TP: Decimal }, digit?: Decimal) => {
  const [sl, tp] = [SL, TP].map((level) => (isSet(level) ? priceText(level, digit) : undefined));
  return { sl, tp, starts: { sl, tp } };
};

export const proposalOf = (
  signal: TradingSignal,
  symbol: string,
  label: string,
  volume: number,
): ProposedOrder => {
  const { stop_loss, target_profit, entry } = signal;
  const isPending = signal.is_lasttick === false;
  const potential = signal.potential.toLowerCase();
  return {
    isPending,
    SL: stop_loss,
    stopLoss: stop_loss,
    TP: target_profit,
    takeProfit: target_profit,
    entry,
    open_price: entry,
    potential,
    symbol,
    symbol_map: label,
    cmd: isPending ? `${potential} stop` : potential,
    volume,
  };
};

export const signalDraft = (proposal: ProposedOrder, digit?: Decimal): Draft => ({
  ...marketDraft(sideOf(proposal), Number(proposal.volume)),
  ...levelsOf(proposal, digit),
  isPending: proposal.isPending,
  entry: proposal.isPending ? priceText(proposal.entry, digit) : '',
});

export const orderDraft = (order: TradeOrder, digit: Decimal = order.digits): Draft => {
  const expires = isPendingOrder(order) && hasExpiry(order.expired_time);
  return {
    ...levelsOf(order, digit),
    side: sideOf(order),
    lot: String(Number(order.volume)),
    isPending: isPendingOrder(order),
    entry: priceText(order.open_price, digit),
    expires,
    expiry: expires ? order.expired_time : undefined,
  };
};

// Changes made by the switches

export const switchLevel = (
  draft: Draft,
  level: Level,
  isOn: boolean,
  quote?: PriceTick,
): Partial<Draft> => ({
  [level]: isOn ? (draft.starts[level] ?? (draft.entry || (quote?.bid ?? ''))) : undefined,
});

export const switchPending = (
  { side }: Draft,
  isPending: boolean,
  quote?: PriceTick,
  proposal?: ProposedOrder,
): Partial<Draft> => {
  if (!isPending) return { isPending, entry: '' };
  const market = side === 'buy' ? quote?.ask : quote?.bid;
  return {
    isPending,
    entry: isSet(proposal?.entry) ? priceText(proposal?.entry, quote?.digit) : (market ?? ''),
  };
};

export const switchExpiry = ({ expiry = firstExpiry() }: Draft, expires: boolean): Partial<Draft> => ({
  expires,
  ...(expires && { expiry }),
});

/** A level dragged on the chart counts only while its switch is on. */
export const dragLevels = (draft: Draft, dragged: Partial<Record<Level, Decimal>>, digit?: Decimal) => {
  const change: Partial<Draft> = {};
  for (const level of ['sl', 'tp'] as const) {
    if (!isSet(dragged[level])) continue;
    const price = priceText(dragged[level], digit);
    change.starts = { ...draft.starts, ...change.starts, [level]: price };
    if (draft[level] !== undefined) change[level] = price;
  }
  return change;
};

/** Whether every price that the sheet asks for is there. */
export const isComplete = ({ lot, isPending, entry, sl, tp }: Draft) =>
  [lot, isPending ? entry : undefined, sl, tp].every((value) => value === undefined || isSet(value));

export const differsFrom = (draft: Draft, order: TradeOrder) => {
  const saved = orderDraft(order);
  const isSame = (key: Level | 'entry') =>
    draft[key] === undefined ? saved[key] === undefined : Number(draft[key]) === Number(saved[key]);
  const expiryOf = ({ expires, expiry }: Draft) => expires && expiry;
  return !isSame('entry') || !isSame('sl') || !isSame('tp') || expiryOf(draft) !== expiryOf(saved);
};

/** What a level would win or lose: from the entry where there is one, else from the market. */
export const estimateOf = (draft: Draft, which: Level, symbol: string, quote?: PriceTick) => {
  const { side, entry, lot } = draft;
  const level = isSet(draft[which]) ? draft[which] : undefined;
  const measured = { ...quote, symbol, side, entry, lot, level, pending: isSet(entry) };
  return {
    sign: renderMinusEstimate(measured) ?? '',
    amount: `$${SlAlertCalculates(measured)}`,
    distance: renderPip(measured),
  };
};

/** The labels of the two lines on the chart. */
export const levelEstimates = (draft: Draft, symbol: string, quote?: PriceTick) => {
  const [tp, sl] = [estimateOf(draft, 'tp', symbol, quote), estimateOf(draft, 'sl', symbol, quote)];
  return {
    tp: tp.sign + tp.amount,
    sl: sl.sign + sl.amount,
    stopLoss: draft.sl || 0,
    takeProfit: draft.tp || 0,
    pipDataTP: tp.distance,
    pipDataSL: sl.distance,
  };
};
