import type { Figure, LevelEstimates, ProposedOrder } from '@/model/chartMessages';
import type { TradeOrder } from '@/model/market';
import type { Feed } from '../feed';

/** The orders that the app has sent, and their lines. */

export type LevelKind = 'entry' | 'sl' | 'tp';
type Levels = Record<LevelKind, number>;

export interface OrderState {
  orders: TradeOrder[];
  /** Which orders' stop loss and take profit are drawn: all, none, or one ticket's. */
  levelsOf: 'all' | 'none' | number;
  /** The order that a sheet of the app is about. The others are dimmed. */
  selected?: number;
  /** An order that doesn't exist yet: a signal's, or the order ticket's. */
  proposal?: Pick<ProposedOrder, 'cmd' | 'isPending'> & Levels & { volume?: Figure; isFixed?: boolean };
  /** The levels in the open sheet, which aren't saved yet. */
  draft?: Partial<Levels>;
  estimates?: LevelEstimates;
}

export interface Line {
  key: string;
  kind: LevelKind;
  price: number;
  /** None for a proposal. */
  order?: TradeOrder;
  side: 'buy' | 'sell';
  title: string;
  /** In dollars: a position's profit, or what a level would bring. */
  gain?: number;
  /** The gain, or the app's estimate, as the label shows it. */
  amount: string;
  isPending: boolean;
  isFocused: boolean;
  isDimmed: boolean;
  /** An open sheet receives this line's moves. */
  isEditing: boolean;
  isMovable: boolean;
}

export const money = (amount: number) => `${amount <= -0.005 ? '-' : '+'}$${Math.abs(amount).toFixed(2)}`;

/** `held` is the dragged line, which is drawn at the finger's price. */
export const linesOf = (
  { orders, levelsOf, selected, proposal, draft, estimates }: OrderState,
  { bid, ask, lotValue, tick }: Omit<Feed, 'bars'>,
  held?: { key: string; price: number },
) => {
  const hasFocus = Boolean(proposal) || orders.some(({ ticket }) => ticket === selected);

  const linesOfOne = (terms: NonNullable<OrderState['proposal']>, order?: TradeOrder): Line[] => {
    const { cmd, volume, isPending, isFixed } = terms;
    const isFocused = !order || (!proposal && order.ticket === selected);
    const side = cmd.startsWith('sell') ? 'sell' : 'buy';
    const keyOf = (kind: LevelKind) => `${order?.ticket ?? 'new'}-${kind}`;
    const priceOf = (kind: LevelKind) =>
      held?.key === keyOf(kind) ? held.price : ((isFocused ? draft?.[kind] : undefined) ?? terms[kind]);
    const [opening, closing] = side === 'buy' ? [ask, bid] : [bid, ask];
    const entry = isPending ? priceOf('entry') : order ? terms.entry : isFixed ? 0 : opening;
    const gainAt = (price: number) => (price - entry) * (side === 'buy' ? 1 : -1) * Number(volume) * lotValue;

    const gainOf = (kind: LevelKind, price: number) => {
      if (kind !== 'entry') return volume ? gainAt(price) : undefined;
      if (!order || isPending) return undefined;
      return gainAt(closing) + (Number(order.commission) || 0) + (Number(order.swap) || 0);
    };
    const estimateOf = (kind: LevelKind, price: number) => {
      if (kind === 'entry' || !isFocused) return undefined;
      const [level, amount, distance] =
        kind === 'sl'
          ? [estimates?.stopLoss, estimates?.sl, estimates?.pipDataSL]
          : [estimates?.takeProfit, estimates?.tp, estimates?.pipDataTP];
      return Math.abs(Number(level) - price) < tick / 2 ? `${amount} · ${distance}` : undefined;
    };

    const hasLevels = isFocused || (!hasFocus && (levelsOf === 'all' || levelsOf === order?.ticket));
    return (hasLevels ? (['entry', 'sl', 'tp'] as const) : (['entry'] as const)).flatMap((kind) => {
      const price = kind === 'entry' ? entry : priceOf(kind);
      if (!(price > 0)) return [];
      const gain = gainOf(kind, price);
      const line: Line = {
        key: keyOf(kind),
        kind,
        price,
        order,
        side,
        isPending,
        isFocused,
        title: (kind === 'entry' ? `${cmd} ${volume ? Number(volume) : ''}`.trim() : kind).toUpperCase(),
        gain,
        amount: estimateOf(kind, price) ?? (gain === undefined ? '' : money(gain)),
        isDimmed: hasFocus && !isFocused,
        isEditing: isFocused && !isFixed && (!order || Boolean(draft)),
        isMovable: !isFixed && (kind !== 'entry' || isPending) && (isFocused || !hasFocus),
      };
      return [line];
    });
  };

  return [
    ...orders.flatMap((order) => {
      const { cmd, volume, open_price, SL, TP } = order;
      const levels = { entry: Number(open_price), sl: Number(SL), tp: Number(TP) };
      return linesOfOne({ cmd, volume, isPending: cmd.includes(' '), ...levels }, order);
    }),
    ...(proposal ? linesOfOne(proposal) : []),
  ];
};

interface Run {
  start: number;
  count: number;
}

/**
 * Places labels as near as possible to the wanted heights (ascending), at least `gap` apart and within
 * bounds. Labels that touch each other form a run.
 */
const runsOf = (wanted: number[], gap: number, top: number, bottom: number) => {
  const runs: (Run & { sum: number })[] = [];
  for (const y of wanted) {
    let [count, sum] = [1, y];
    for (;;) {
      const length = (count - 1) * gap;
      const start = Math.max(top, Math.min(bottom - length, sum / count - length / 2));
      const above = runs.at(-1);
      if (!above || above.start + above.count * gap <= start) {
        runs.push({ count, sum, start });
        break;
      }
      runs.pop();
      count += above.count;
      sum += above.sum;
    }
  }
  return runs;
};

/** The heights of the labels. They are closer than `gap` only where there is no room. */
export const spread = (wanted: number[], gap: number, top: number, bottom: number) => {
  const step = Math.min(gap, (bottom - top) / Math.max(1, wanted.length - 1));
  return runsOf(wanted, step, top, bottom).flatMap(({ count, start }) =>
    Array.from({ length: count }, (_, index) => start + index * step),
  );
};

const MAX_STACK = 3;

/** Puts together neighbours whose labels would be stacked too high. The others stay alone. */
export const group = <One extends { y: number }>(ones: One[], gap: number, top: number, bottom: number) => {
  const heights = ones.map(({ y }) => Math.max(top, Math.min(bottom, y)));
  const groups: One[][] = [];
  let next = 0;
  for (const { count } of runsOf(heights, gap, top, bottom)) {
    const isStack = count > MAX_STACK || (count - 1) * gap > bottom - top;
    for (const end = next + count; next < end; next++) {
      const isNear = heights[next]! - (heights[next - 1] ?? -Infinity) < gap;
      if (isStack && isNear) groups.at(-1)!.push(ones[next]!);
      else groups.push([ones[next]!]);
    }
  }
  return groups;
};
