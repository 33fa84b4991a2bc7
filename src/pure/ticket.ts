import type { ActiveAccount } from '@/model/account';
import type { PriceTick } from '@/model/market';

/** The step of the price, stop-loss and take-profit steppers. */
export const SlTpLoopValue = (digit: number | string, poin_increment: number) =>
  poin_increment / 10 ** Number(digit);

/** A price tapped on the chart goes up to the instrument's next tick. */
export const calculatePrice = (
  { poin_increment, digit }: Pick<PriceTick, 'poin_increment' | 'digit'>,
  price: number,
) => {
  if (poin_increment <= 1) return price;
  const ticks = Math.ceil(toSteps(price, Number(digit)) / poin_increment);
  return fixFloatingPoint(ticks * SlTpLoopValue(digit, poin_increment));
};

/** The initial lot of an order: 0.01, 0.1 or 1, by the size of the last trade. Some accounts trade whole lots. */
export const calculateIntialLot = (
  lastTrade: { lot?: number | string } | undefined,
  account: Pick<ActiveAccount, 'lot'>,
) => {
  const last = Number(lastTrade?.lot);
  if (last >= 1 || Number(account.lot) === 1) return 1;
  return last >= 0.01 && last <= 0.09 && Number(account.lot) === 0.01 ? 0.01 : 0.1;
};

/** Removes floating-point noise: 0.1 + 0.2 is 0.30000000000000004. */
export const fixFloatingPoint = (value: number) => Number(value.toPrecision(15));

/** A number in whole steps of its last decimal, halves rounded up: 1.005 with two decimals is 101. */
export const toSteps = (value: number, decimals: number) =>
  Math.round(fixFloatingPoint(value * 10 ** decimals));

/** The share of the profit that closing a part of the order brings. */
export const closeTradeCalculate = (profit: number, lotToClose: number, volume: number) =>
  `$${(toSteps((profit * lotToClose) / volume, 2) / 100).toFixed(2)}`;
