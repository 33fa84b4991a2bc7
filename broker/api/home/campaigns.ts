import type { Account } from '../../market/account';
import { cents } from '../../market/money';
import { Refusal } from '../../refusal';
import { DAY_MS } from '../../serverTime';

/** How long a campaign runs for an account, counted from its entry. */
const DAYS = 30;

export const daysLeft = (since: Date, now: Date) =>
  Math.max(0, DAYS - Math.floor((now.getTime() - since.getTime()) / DAY_MS));

export const daysBefore = (now: Date, days: number) => new Date(now.getTime() - days * DAY_MS);

/** Lots count once their position is closed. */
const trades = (account: Account, since: Date) =>
  account.history.filter(
    ({ closed, ending }) => !ending && closed >= since && closed.getTime() < since.getTime() + DAYS * DAY_MS,
  );

export const lotsTraded = (account: Account, since: Date) =>
  cents(trades(account, since).reduce((sum, { lots }) => sum + lots, 0));

/** The steps that an account has reached, each with the time of the trade that reached it. */
export const stepsReached = <Step extends { lots: number }>(account: Account, since: Date, steps: Step[]) => {
  let lots = 0;
  return trades(account, since).flatMap((trade) => {
    const before = lots;
    lots = cents(lots + trade.lots);
    return steps
      .filter((step) => step.lots > before && step.lots <= lots)
      .map((step) => ({ ...step, at: trade.closed }));
  });
};

/** A refusal that the app shows as a sheet, with a title and a text. */
export const campaignRefusal = (code: string, title: string, description: string) =>
  new Refusal(description, { error_internal_code: code, title, description });
