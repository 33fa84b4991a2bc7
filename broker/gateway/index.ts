import { open, Reply, sessionOf } from '../http/operations';
import { TradeRefusal } from '../market/checks';
import { Refusal } from '../refusal';
import { accounts } from './accounts';
import { history } from './history';
import { type Modes, orderFields } from './modes';
import { orders } from './orders';
import { prices } from './prices';
import { trading } from './trading';

const modes: Modes = { ...prices, ...accounts, ...orders, ...history, ...trading };

/** The gateway words its refusals in its own way, with the trading server's text. */
class GatewayRefusal extends Refusal {
  override get body() {
    return { error: '1', errors: this.message };
  }
}

/** The one road to the trading servers: what a call does depends on its `mode`. */
export const gateway = open({
  'POST /api/v1/forward-call': (call) => {
    const session = sessionOf(call.world, call.headers['access-token']);
    const { client } = session;
    const answer = modes[String(call.body.mode)];
    if (!answer || call.headers['access-client'] !== client.email)
      throw new GatewayRefusal('Invalid parameters');
    try {
      const { market } = call.world;
      return new Reply(answer({ ...call, session, client, market, fields: orderFields(call.body) }));
    } catch (error) {
      throw error instanceof TradeRefusal ? new GatewayRefusal(error.message) : error;
    }
  },
});
