import { Router } from 'express';
import { tokens } from '../api/session';
import { userRecord } from '../api/user';
import type { Broker } from '../broker';
import { renewKey } from '../credentials';
import { findInstrument } from '../market/catalogue';
import { round } from '../market/market';
import { found } from './found';
import { merge } from './merge';

export const world = (broker: Broker) => {
  const clientOf = (email: unknown) => found(broker.world.findClient(email), 'Client');
  const instrumentOf = (symbol: string) => found(findInstrument(symbol), 'Symbol');

  return (
    Router()
      .post('/reset', (_req, res) => {
        broker.reset();
        res.json({});
      })

      .patch('/users/:email', ({ params, body }, res) => {
        const client = clientOf(params.email);
        merge(client, body);
        res.json(client);
      })

      .put('/quotes/:symbol', ({ params, body }, res) => {
        const instrument = instrumentOf(params.symbol);
        const bid = Number(body.bid);
        const ask = Number(body.ask ?? round(bid + instrument.spread / 10 ** instrument.digits, instrument));
        broker.world.market.hold(instrument, { bid, ask });
        broker.world.watchAll();
        res.json({ bid, ask });
      })
      .delete('/quotes/:symbol', ({ params }, res) => {
        broker.world.market.release(instrumentOf(params.symbol));
        res.json({});
      })

      /** Signs a client in without the screens: the tokens and the record that the app would store. */
      .post('/sessions', ({ body }, res) => {
        const client = clientOf(body.email);
        const session = broker.world.sessions.open(client);
        res.json({ tokens: tokens(session), user: userRecord(client, broker.world.market) });
      })
      /** Ends the client's access everywhere, as the passing of time would. */
      .delete('/sessions/:email', ({ params }, res) => {
        broker.world.sessions.expire(clientOf(params.email));
        res.json({});
      })

      /** Gives the server a new key for PINs and passwords. */
      .post('/key', (_req, res) => {
        renewKey();
        res.json({});
      })
  );
};
