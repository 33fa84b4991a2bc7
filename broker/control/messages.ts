import { Router } from 'express';
import type { Broker } from '../broker';
import { parse, text } from '../http/fields';
import { mails } from '../mails';
import type { Sockets } from '../sockets';

/** A message goes to one client's devices when the address names an e-mail (`?to=`), else to all. */
const receiver = (query: object) => (query as { to?: string }).to;

export const messages = (broker: Broker, sockets: Sockets) =>
  Router()
    .post('/push', ({ body, query }, res) => {
      if ('opened' in query) sockets.open('opened', body, receiver(query));
      else sockets.push(body, receiver(query));
      res.json({});
    })
    .post('/link', ({ body, query }, res) => {
      sockets.open('link', parse({ url: text }, body), receiver(query));
      res.json({});
    })
    .get('/mails', (_req, res) => {
      res.json(mails(broker.world));
    })
    .post('/socket', ({ body, query }, res) => {
      sockets.notify(body, receiver(query));
      res.json({});
    })
    .put('/cards', ({ body }, res) => {
      broker.cards = body;
      res.json({});
    });
