import type { PushMessage } from '@/model/notifications';
import { createBackOffice } from './backOffice';
import type { Client } from './clients';
import { fixtures } from './fixtures';
import type { Mail } from './mails';
import { createMarket } from './market/market';
import { watch } from './market/watch';
import { createSessions } from './sessions';

/** Sends a socket event to a client's devices. */
export type Emit = (client: Client, event: { event_code: string; data?: unknown }) => void;

/** Delivery channels other than the notification socket. */
export interface DeliveryChannels {
  push?: (client: Client, message: PushMessage) => void;
  mail?: (mail: Mail) => void;
}

/** The servers' initial state. */
export const createWorld = (
  seed: number,
  emit: Emit,
  now = () => new Date(),
  channels: DeliveryChannels = {},
) => {
  const market = createMarket(seed, now);
  const clients: Client[] = fixtures(market, seed);
  const backOffice = createBackOffice();
  const triggerOrders = () => {
    for (const client of clients) {
      for (const account of Object.values(client.accounts)) watch(account, market);
    }
  };
  return {
    now,
    market,
    clients,
    backOffice,
    emit,
    channels,
    sessions: createSessions(now),
    findClient: (email: unknown) =>
      typeof email === 'string' ? clients.find((one) => one.email === email.toLowerCase()) : undefined,
    /** Triggers pending orders, levels and stop-outs at the current prices. */
    triggerOrders,
    /** Moves prices, orders and the back office on by the given seconds. */
    tick: (seconds: number) => {
      market.tick(seconds);
      triggerOrders();
      backOffice.tick(seconds);
    },
  };
};

export type World = ReturnType<typeof createWorld>;
