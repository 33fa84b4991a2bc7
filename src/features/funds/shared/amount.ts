import { amountWithCommas } from '@/pure/money';

type Decimal = number | string | null | undefined;

// Floats would round 1.005 down, so conversions use integer arithmetic.

/** `amount * rate`, to the cent with halves upward, as "1234.50". Anything but a number counts as 0. */
export const multiplyAmount = (amount: Decimal, rate: Decimal) => {
  const [left, right] = [toFraction(amount), toFraction(rate)];
  return toCents(left.digits * right.digits, left.scale * right.scale);
};

/** `amount / rate` likewise; "0.00" without a rate. */
export const divideAmount = (amount: Decimal, rate: Decimal) => {
  const [left, right] = [toFraction(amount), toFraction(rate)];
  return toCents(left.digits * right.scale, left.scale * right.digits);
};

/** A history's amount, as "USD 1,000". Some currency codes have a suffix. */
export const amountText = (currency: string | undefined, amount: Decimal, otherCurrency = 'IDR') =>
  `${currency?.includes('USD') ? 'USD' : otherCurrency} ${amountWithCommas(amount)}`;

const toFraction = (value: Decimal) => {
  const [, whole = '', decimals = ''] = /^(\d*)\.?(\d*)$/.exec(String(value)) ?? [];
  return { digits: BigInt(`0${whole}${decimals}`), scale: BigInt(`1${'0'.repeat(decimals.length)}`) };
};

const toCents = (numerator: bigint, denominator: bigint) => {
  const cents = denominator === 0n ? 0n : (numerator * 200n + denominator) / (denominator * 2n);
  return String(cents).padStart(3, '0').replace(/\d\d$/, '.$&');
};
