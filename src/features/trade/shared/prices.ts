import type { PriceTick } from '@/model/market';
import type { Decimal } from '@/model/trade';
import { rangeUnit } from '@/pure/dailyRange';
import { fixFloatingPoint, toSteps } from '@/pure/numbers';
import { productFinder } from '@/store/productFinder';

// Numbers

/** NaN for anything but digits around one point or comma. */
export const toNumber = (value: Decimal | undefined) => {
  const text = String(value ?? '').replace(',', '.');
  return typeof value === 'number' || /^-?(\d+\.?\d*|\.\d+)$/.test(text) ? Number(text) : Number.NaN;
};

/** Servers write a missing stop loss or take profit as 0, "0.000000" or nothing. */
export const isSet = (level: Decimal | undefined) => toNumber(level) > 0;

// Prices as texts

/** A price with the symbol's decimals, or as short as it can be while those aren't known. */
export const priceText = (price: Decimal | undefined, digit: Decimal | undefined) =>
  digit === undefined ? String(Number(price)) : Number(price).toFixed(Number(digit));

/** A stored level with exactly the quote's decimals: filled with zeros, or cut. "" for no level. */
export const fitLevel = (level: Decimal | undefined, digit: Decimal = 0) => {
  if (!isSet(level)) return '';
  const [whole, fraction = ''] = String(level).split(/[.,]/);
  const decimals = Number(digit);
  return (whole || '0') + (decimals ? `.${fraction.padEnd(decimals, '0').slice(0, decimals)}` : '');
};

// Steps of the price

/** The step of the price, stop-loss and take-profit steppers. */
export const SlTpLoopValue = (digit: Decimal, poin_increment: number) => poin_increment / 10 ** Number(digit);

/** Rounds a price that was tapped on the chart up to the instrument's next tick. */
export const calculatePrice = (
  { poin_increment, digit }: Pick<PriceTick, 'poin_increment' | 'digit'>,
  price: number,
) => {
  if (poin_increment <= 1) return price;
  const ticks = Math.ceil(toSteps(price, Number(digit)) / poin_increment);
  return fixFloatingPoint(ticks * SlTpLoopValue(digit, poin_increment));
};

// Money and distances

export const isIndexProduct = (symbol = '') => productFinder(symbol)?.type === 'INDEX';

/** Where a level is measured from: the entry of a pending or an existing order, else the live quote. */
interface Reference {
  pending?: boolean;
  entry?: Decimal;
  /** "buy", "sell", or the command of a pending order. */
  side?: string;
  ask?: Decimal;
  bid?: Decimal;
}

interface Level extends Reference {
  /** A stop loss or a take profit. */
  level?: Decimal;
  digit?: Decimal;
}

/** A price in steps of its last decimal: 1.25 with two decimals is 125. */
const points = (price: Decimal | undefined, digit: Decimal = 0) => toSteps(toNumber(price), Number(digit));

interface Estimate extends Level {
  poin_usd?: Decimal;
  lot?: Decimal;
  /** A signal's direction. */
  status?: string;
}

/** The money won or lost at a level, without a sign; 0 where there is nothing to measure. */
export const SlAlertCalculates = (estimate: Estimate) => {
  const { pending, entry, side, status, ask, bid, level, digit, poin_usd, lot } = estimate;
  if (!isSet(level)) return 0;
  const reference = pending ? entry : side === 'buy' || status === 'potential_buy' ? ask : bid;
  const distance = Math.abs(points(reference, digit) - points(level, digit));
  return toSteps(Math.abs(distance * Number(poin_usd) * toNumber(lot) * 10), 2) / 100 || 0;
};

/** The distance of a level, as "25 pip" or "3 poin"; "" where there is nothing to measure. */
export const renderPip = ({
  pending,
  entry,
  side,
  ask,
  bid,
  level,
  digit,
  symbol,
}: Level & { symbol?: string }) => {
  const isIndex = isIndexProduct(symbol);
  const hasDecimals = Number(digit) >= 1;
  const quoted = pending ? undefined : side === 'buy' ? ask : side === 'sell' ? bid : undefined;
  const prefersEntry = quoted === undefined || (isIndex && hasDecimals);
  const reference = prefersEntry && isSet(entry) ? entry : quoted;
  const steps = Math.abs(points(level, digit) - points(reference, digit));
  if (Number.isNaN(steps)) return '';
  const stepsPerUnit = !isIndex ? 10 : hasDecimals ? 100 : 1;
  return `${Math.round(steps / stepsPerUnit)} ${rangeUnit(isIndex)}`;
};

/** "-" for a level on the losing side, "" on the winning side, undefined without a level. */
export const renderMinusEstimate = ({ pending, entry, side = '', ask, bid, level }: Level) => {
  if (!level) return undefined;
  const isBuy = ['buy', 'buy stop', 'buy limit'].includes(side);
  const difference = toNumber(level) - toNumber(pending ? entry : isBuy ? ask : bid);
  return (isBuy ? difference < 0 : difference > 0) ? '-' : '';
};

/** The share of the profit that closing a part of the order brings. */
export const closeTradeCalculate = (profit: number, lotToClose: number, volume: number) =>
  `$${(toSteps((profit * lotToClose) / volume, 2) / 100).toFixed(2)}`;
