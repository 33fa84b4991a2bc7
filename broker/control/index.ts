import { type RequestHandler, Router } from 'express';
import { z } from 'zod';
import type { Broker } from '../broker';
import { LOCAL } from '../http/crossOrigin';
import { parse } from '../http/fields';
import { Refusal } from '../refusal';
import type { Sockets } from '../sockets';
import { publishUpdate } from '../updates';
import { applications } from './applications';
import { clients } from './clients';
import { messages } from './messages';
import { quotes } from './quotes';
import { traffic } from './traffic';

const LOOPBACK = /^(::ffff:)?127\.|^::1$/;

/** A foreign page can call localhost too, and a foreign name can resolve to it: the socket's address isn't enough. */
const localOnly: RequestHandler = ({ socket, headers: { host, origin } }, _res, next) => {
  const isLocal =
    LOOPBACK.test(socket.remoteAddress ?? '') &&
    LOCAL.test(`http://${host}`) &&
    (origin === undefined || LOCAL.test(origin));
  next(isLocal ? undefined : new Refusal('The control interface is for this machine only.', {}, 403));
};

/** For tests and demos: sets up state and replies, and reports what the broker received. */
export const control = (broker: Broker, sockets: Sockets) => {
  const calls = Router()
    .use(
      localOnly,
      applications(broker),
      clients(broker),
      quotes(broker),
      traffic(broker),
      messages(broker, sockets),
    )
    .put('/backoffice', ({ body }, res) => {
      const { held } = parse({ held: z.boolean() }, body);
      if (held) broker.world.backOffice.hold();
      else broker.world.backOffice.release();
      res.json({});
    })
    .put('/update', ({ body }, res) => {
      publishUpdate(broker, body);
      res.json({});
    })
    .post('/reset', (_req, res) => {
      broker.reset();
      res.json({});
    });
  return Router().use('/control', calls);
};
