import { useState } from 'react';
import type { ActiveAccount } from '@/model/account';
import type { Decimal } from '@/model/trade';
import { toSteps } from '@/pure/numbers';
import { type RootState, store, useAppSelector } from '@/store';
import { showToast } from '@/store/overlays';
import { activeAccountSelector, userSelector } from '@/store/selectors';
import { normalize, type Step } from './stepperRules';

/** The smallest lot that the active account trades: 0.01, 0.1 or 1. All others are its multiples. */
const lotUnitOf = (state: RootState) => Number(activeAccountSelector(state).lot ?? 0);
export const useLotUnit = () => useAppSelector(lotUnitOf);

export const isCorporateSelector = (state: RootState) => !!userSelector(state).corporate_info?.is_corporate;

// Where a new order starts

/** A new order's lot: 0.01, 0.1 or 1, by the size of the last trade. Some accounts trade only whole lots. */
export const calculateIntialLot = (
  lastTrade: { lot?: number | string } | undefined,
  account: Pick<ActiveAccount, 'lot'>,
) => {
  const last = Number(lastTrade?.lot);
  if (last >= 1 || Number(account.lot) === 1) return 1;
  return last >= 0.01 && last <= 0.09 && Number(account.lot) === 0.01 ? 0.01 : 0.1;
};

export const firstLot = (state: RootState) =>
  calculateIntialLot(state.generalReducer.lastTrade, activeAccountSelector(state));

/** On the ticket, companies start with a whole lot, unless the account trades hundredths. */
export const firstTicketLot = (state: RootState) =>
  isCorporateSelector(state) && lotUnitOf(state) !== 0.01 ? 1 : firstLot(state);

// Typing

const MAX_LENGTH = 10;

/** The lot after a keystroke, or undefined to reject the keystroke. A leading zero gets a decimal point. */
export const typeLot = (typed: string, previous: string, lotUnit: number) => {
  const text = normalize(typed);
  if (!/^\d*\.?\d{0,2}$/.test(text) || text.length > MAX_LENGTH) return undefined;
  if (!text.startsWith('0')) return text;
  // The user is deleting "0.5" digit by digit.
  if (text === '0' && previous.includes('.')) return text;
  if (lotUnit === 1 && !previous.includes('.')) return '1';
  if (text.includes('.')) return text.startsWith('0.') ? text : undefined;
  return text.length > 3 ? undefined : `0.${text.slice(1)}`;
};

// Plus and minus

export const lotStep =
  (size: number, decimals = 1): Step =>
  (value, direction) =>
    Number((value + direction * size).toFixed(decimals));

/** Hundredths below 0.1, tenths up to 1, whole lots above. */
export const microLotStep: Step = (value, direction) => {
  const isBelow = (bound: number) => (direction > 0 ? value < bound : value <= bound);
  const step = isBelow(0.1) ? lotStep(0.01, 2) : isBelow(1) ? lotStep(0.1) : lotStep(1, 0);
  return step(value, direction);
};

/** Similar on the chart's bar, but some typed fractions stay: 2.5 steps to 3.5, and 0.15 down to 0.14. */
export const barLotStep: Step = (value, direction) => {
  const by = (size: number, decimals: number) => toSteps(value + direction * size, decimals) / 10 ** decimals;
  if (direction > 0 ? value >= 1 : value > 1) return by(1, 2);
  return value >= (direction > 0 ? 0.1 : 0.2) ? by(0.1, 1) : by(0.01, 2);
};

// What the account can't trade

/** Shown under the field; "" for a lot that the account trades. */
export const lotError = (lot: number, lotUnit: number) => {
  const isMultiple = !lotUnit || toSteps(lot / lotUnit, 6) % 1e6 === 0;
  return isMultiple ? '' : `Lot harus kelipatan ${lotUnit}`;
};

/** Whether the account can't trade the lot. A toast says so, since a trade bar has no room for an error. */
export const refuseLot = (lot: Decimal) => {
  const error = lotError(Number(lot), lotUnitOf(store.getState()));
  if (error) showToast(error, 'error');
  return !!error;
};

/** The lot of a position that is to be closed: the whole position, unless another is typed. */
export const useClosingLot = (volume: Decimal) => {
  const [typed, setTyped] = useState<string>();
  const lotUnit = useLotUnit();
  const whole = Number(volume);
  const lot = typed ? Number(typed) : whole;
  const isWithin = lot > 0 && lot <= whole;
  const error = !isWithin
    ? `Lot harus di atas 0 dan paling banyak ${whole}`
    : lot < whole
      ? lotError(lot, lotUnit)
      : '';
  const field = {
    value: typed ?? String(whole),
    onValueChange: setTyped,
    maximumValue: whole,
    placeholder: String(whole),
    error,
  };
  return { lot, error, field };
};
