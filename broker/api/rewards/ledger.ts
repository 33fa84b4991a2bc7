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
  total: number;
  movements: Movement[];
  redemptions: Redemption[];
}

const POINTS_PER_ACCOUNT = 6240;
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

/** Points come with trading on live accounts. */
const openLedger = (world: World, client: Client): Ledger => {
  const total = accountsOf(client, 'live').length * POINTS_PER_ACCOUNT;
  if (total === 0) return { total, movements: [], redemptions: [] };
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
  return { total, redemptions, movements: [...earned, ...spent].sort((one, other) => +other.at - +one.at) };
};

const ledgers = remember((world: World) => remember((client: Client) => openLedger(world, client)));

/** An empty ledger isn't cached: it is created with the client's first live account. */
export const ledgerOf = (world: World, client: Client) =>
  accountsOf(client, 'live').length ? ledgers(world)(client) : openLedger(world, client);
