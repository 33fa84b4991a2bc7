import type { Client } from './clients';
import { fixtures } from './fixtures';
import { createMarket } from './market/market';
import { watch } from './market/watch';
import { createSessions } from './sessions';

/** Everything that the servers know, at its start. */
export const createWorld = (seed: number, now = () => new Date()) => {
  const market = createMarket(seed, now);
  const clients: Client[] = fixtures(market, seed);
  const watchAll = () => {
    for (const client of clients) {
      for (const account of Object.values(client.accounts)) watch(account, market);
    }
  };
  return {
    now,
    market,
    clients,
    sessions: createSessions(now),
    findClient: (email: unknown) =>
      typeof email === 'string' ? clients.find((one) => one.email === email.toLowerCase()) : undefined,
    /** Orders follow the prices as they are now. */
    watchAll,
    /** Lets the given number of seconds pass. */
    tick: (seconds: number) => {
      market.tick(seconds);
      watchAll();
    },
  };
};

export type World = ReturnType<typeof createWorld>;
