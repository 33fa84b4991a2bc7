import { Router } from 'express';
import type { Broker } from '../broker';
import type { Sockets } from '../sockets';

/** A message goes to one client's devices when the address names an e-mail (`?to=`), else to all. */
const receiver = (query: object) => (query as { to?: string }).to;

export const messages = (broker: Broker, sockets: Sockets) =>
  Router()
    .post('/push', ({ body, query }, res) => {
      sockets.push(body, receiver(query));
      res.json({});
    })
    .post('/socket', ({ body, query }, res) => {
      sockets.notify(body, receiver(query));
      res.json({});
    })
    .put('/cards', ({ body }, res) => {
      broker.cards = body;
      res.json({});
    });
