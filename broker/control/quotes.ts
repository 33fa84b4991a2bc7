import { Router } from 'express';
import type { Broker } from '../broker';
import { findInstrument } from '../market/catalogue';
import { round } from '../market/market';
import { found } from './found';

export const quotes = (broker: Broker) => {
  const instrumentOf = (symbol: string) => found(findInstrument(symbol), 'Symbol');

  return Router()
    .put('/quotes/:symbol', ({ params, body }, res) => {
      const instrument = instrumentOf(params.symbol);
      const bid = Number(body.bid);
      const ask = Number(body.ask ?? round(bid + instrument.spread / 10 ** instrument.digits, instrument));
      broker.world.market.hold(instrument, { bid, ask });
      broker.world.triggerOrders();
      res.json({ bid, ask });
    })
    .delete('/quotes/:symbol', ({ params }, res) => {
      broker.world.market.release(instrumentOf(params.symbol));
      res.json({});
    });
};
