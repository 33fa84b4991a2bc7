import { InvalidRequest } from '../http/fields';
import { type Operations, Reply, sessionOf } from '../http/operations';
import { TradeRefusal } from '../market/checks';
import { Refusal } from '../refusal';
import { accounts } from './accounts';
import { history } from './history';
import type { Modes } from './modes';
import { orders } from './orders';
import { prices } from './prices';
import { trading } from './trading';

const modes: Modes = { ...prices, ...accounts, ...orders, ...history, ...trading };

/** The gateway's refusals have a shape of their own, with the trading server's text. */
class GatewayRefusal extends Refusal {
  override get body() {
    return { error: '1', errors: this.message };
  }
}

/** The trading servers' one endpoint: what a call does, and which fields it has, depends on its `mode`. */
export const gateway: Operations = {
  'POST /api/v1/forward-call': (call) => {
    const session = sessionOf(call.world, call.headers['access-token']);
    const { client } = session;
    if (call.headers['access-client'] !== client.email) throw new GatewayRefusal('Invalid parameters');
    const mode = String(call.raw.body.mode);
    if (!Object.hasOwn(modes, mode)) throw new InvalidRequest(`Invalid request: "mode" ${mode} is unknown.`);
    try {
      return new Reply(modes[mode]!({ ...call, session, client, market: call.world.market }));
    } catch (error) {
      throw error instanceof TradeRefusal ? new GatewayRefusal(error.message) : error;
    }
  },
};
