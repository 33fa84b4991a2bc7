import { accountsOf, type Client } from '../../clients';
import type { Account } from '../../market/account';
import { instrumentOf } from '../../market/money';
import { remember } from '../../memory';
import { HOUR_MS } from '../../serverTime';
import type { World } from '../../world';
import { challengePoints } from '../home/challenge';
import { promoPointsOf } from '../home/promoPoints';
import { catalogue, type Reward } from './catalogue';

interface Movement {
  at: Date;
  /** Negative when they were spent. */
  points: number;
  description: string;
}

export interface Redemption {
  at: Date;
  reward: Reward;
  status: 'Request' | 'Confirmed' | 'Shipped' | 'Canceled' | 'Done';
  receipt?: string;
}

const POINTS_PER_LOT = 40;
const WELCOME = { points: 6240, description: 'Bonus pembukaan Akun Live' };
const EARLIER_BONUSES = [
  { hoursAgo: 1010, points: 5000, description: 'Hadiah Glintara' },
  { hoursAgo: 1630, points: 5000, description: 'Promo Poin Rewards' },
  { hoursAgo: 2100, ...WELCOME },
];
const EARLIER_REDEMPTIONS = [
  { id: 6, hoursAgo: 50, status: 'Shipped', receipt: 'KN0048812375' },
  { id: 10, hoursAgo: 216, status: 'Done' },
  { id: 12, hoursAgo: 300, status: 'Canceled' },
  { id: 11, hoursAgo: 820, status: 'Done' },
  { id: 13, hoursAgo: 1400, status: 'Done', receipt: 'KN0047120966' },
] as const;

/** Both lists have the newest entry first. */
interface Ledger {
  bonuses: Movement[];
  redemptions: Redemption[];
}

const ledgers = remember((world: World) =>
  remember((client: Client): Ledger => {
    if (!client.hasPast) return { redemptions: [], bonuses: [{ at: world.now(), ...WELCOME }] };
    const before = (hours: number) => new Date(world.now().getTime() - hours * HOUR_MS);
    return {
      bonuses: EARLIER_BONUSES.map(({ hoursAgo, ...bonus }) => ({ at: before(hoursAgo), ...bonus })),
      redemptions: EARLIER_REDEMPTIONS.map(({ id, hoursAgo, ...delivery }) => ({
        at: before(hoursAgo),
        reward: catalogue(world)[id - 1]!,
        ...delivery,
      })),
    };
  }),
);

/** Empty until the client's first live account has been reviewed. */
export const ledgerOf = (world: World, client: Client): Ledger =>
  accountsOf(client, 'live').some(({ status }) => status !== 'process')
    ? ledgers(world)(client)
    : { bonuses: [], redemptions: [] };

/** Called when an account is approved, so that the welcome bonus has that day's date. */
export const openLedger = (world: World, client: Client) => void ledgerOf(world, client);

const earnedBy = (world: World, account: Account): Movement[] => {
  const trades = account.history.filter(({ ending }) => !ending);
  return [
    ...trades.map((trade) => ({
      at: trade.closed,
      points: Math.round(trade.lots * POINTS_PER_LOT),
      description: `Poin trading ${trade.lots} lot ${instrumentOf(trade).name}`,
    })),
    ...challengePoints(world, account).map(({ at, points, lots }) => ({
      at,
      points,
      description: `Trading Challenge, ${lots} lot`,
    })),
    ...promoPointsOf(world, account).map(({ at, points, lots }) => ({
      at,
      points,
      description: `Promo Poin Rewards, ${lots} lot`,
    })),
  ];
};

/** All that a client has earned and spent, the newest first. */
export const movementsOf = (world: World, client: Client): Movement[] => {
  const { bonuses, redemptions } = ledgerOf(world, client);
  const spent = redemptions
    .filter(({ status }) => status !== 'Canceled')
    .map(({ at, reward }) => ({ at, points: -reward.price, description: `Penukaran ${reward.name}` }));
  const earned = accountsOf(client, 'live')
    .filter(({ hasRewards }) => hasRewards)
    .flatMap((account) => earnedBy(world, account));
  return [...spent, ...earned, ...bonuses].sort((one, other) => +other.at - +one.at);
};

export const pointsOf = (world: World, client: Client) =>
  movementsOf(world, client).reduce((sum, { points }) => sum + points, 0);
