import { accountsOf, type Client } from '../../clients';
import { remember } from '../../memory';
import { HOUR_MS } from '../../serverTime';
import type { World } from '../../world';
import { catalogue, type Reward } from './catalogue';

export interface Movement {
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

/** Both lists have the newest first. */
interface Ledger {
  movements: Movement[];
  redemptions: Redemption[];
}

const WELCOME_POINTS = 6240;
const TRADED = ['EURUSD', 'XAUUSD', 'GBPUSD', 'USDJPY', 'CLS10'];
const EARLIER = [
  { id: 10, hoursAgo: 5, status: 'Done' },
  { id: 6, hoursAgo: 50, status: 'Shipped', receipt: 'KN0048812375' },
  { id: 12, hoursAgo: 300, status: 'Canceled' },
  { id: 11, hoursAgo: 820, status: 'Done' },
  { id: 13, hoursAgo: 1400, status: 'Done', receipt: 'KN0047120966' },
] as const;

export const spending = ({ at, reward }: Redemption): Movement => ({
  at,
  points: -reward.price,
  description: `Penukaran ${reward.name}`,
});

const openLedger = (world: World, client: Client): Ledger => {
  const welcome = (at: Date): Movement => ({
    at,
    points: WELCOME_POINTS,
    description: 'Bonus pembukaan Akun Live',
  });
  if (!client.hasPast) return { redemptions: [], movements: [welcome(world.now())] };
  const before = (hours: number) => new Date(world.now().getTime() - hours * HOUR_MS);
  const redemptions = EARLIER.map(({ id, hoursAgo, ...delivery }) => ({
    at: before(hoursAgo),
    reward: catalogue(world)[id - 1]!,
    ...delivery,
  }));
  const earned = Array.from({ length: 120 }, (_, index) => {
    const lots = 1 + ((index * 7) % 5);
    return {
      at: before(2 + index * 17.3),
      points: lots * 40,
      description: `Poin trading ${lots} lot ${TRADED[(index % 3) + (index % 2) * 2]}`,
    };
  });
  const spent = redemptions.filter(({ status }) => status !== 'Canceled').map(spending);
  const movements = [...earned, ...spent, welcome(before(2100))];
  return { redemptions, movements: movements.sort((one, other) => +other.at - +one.at) };
};

export const pointsLeft = ({ movements }: Ledger) => movements.reduce((sum, { points }) => sum + points, 0);

const ledgers = remember((world: World) => remember((client: Client) => openLedger(world, client)));

/** It begins with the client's first live account. */
export const ledgerOf = (world: World, client: Client): Ledger =>
  accountsOf(client, 'live').length ? ledgers(world)(client) : { movements: [], redemptions: [] };
