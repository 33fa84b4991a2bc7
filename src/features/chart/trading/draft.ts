import type { ProposedOrder } from '@/model/chartMessages';
import type { PriceTick, TradeOrder } from '@/model/market';
import type { TradingSignal } from '@/model/signals';
import type { Decimal, Side } from '@/model/trade';
import { isTimeGiven } from '@/pure/dates';
import type { Draft, Level } from '@/features/trade/shared/draft';
import {
  isSet,
  priceText,
  renderMinusEstimate,
  renderPip,
  SlAlertCalculates as moneyAtLevel,
} from '@/features/trade/shared/prices';
import { isPendingOrder, sideOf } from './orders';

export const LEVEL_NAMES = { tp: 'Take Profit', sl: 'Stop Loss' } as const;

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
  const expires = isPendingOrder(order) && isTimeGiven(order.expired_time);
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

/** What a level would win or lose: from the entry where there is one, else from the market. */
export const estimateOf = (draft: Draft, which: Level, symbol: string, quote?: PriceTick) => {
  const { side, entry, lot } = draft;
  const level = isSet(draft[which]) ? draft[which] : undefined;
  const measured = { ...quote, symbol, side, entry, lot, level, pending: isSet(entry) };
  return {
    sign: renderMinusEstimate(measured) ?? '',
    amount: `$${moneyAtLevel(measured)}`,
    distance: renderPip(measured),
  };
};

/** The labels of the take-profit and the stop-loss line on the chart. */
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
