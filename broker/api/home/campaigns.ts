import type { Account } from '../../market/account';
import { Refusal } from '../../refusal';
import { DAY_MS } from '../../serverTime';

/** An account's participation in a campaign. Fixture accounts start with `earlierLots`. */
export interface Participation {
  since: Date;
  days: number;
  earlierLots: number;
}

export const daysLeft = ({ since, days }: Participation, now: Date) =>
  days - Math.floor((now.getTime() - since.getTime()) / DAY_MS);

/** Lots count once their position is closed. */
export const lotsTraded = (account: Account, { since, earlierLots }: Participation) => {
  const trades = account.history.filter(({ closed, ending }) => closed >= since && !ending);
  return Number(trades.reduce((sum, { lots }) => sum + lots, earlierLots).toFixed(2));
};

/** A refusal that the app shows as a sheet, with a title and a text. */
export const campaignRefusal = (code: string, title: string, description: string) =>
  new Refusal(description, { error_internal_code: code, title, description });
