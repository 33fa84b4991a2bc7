import { type RequestHandler, Router } from 'express';
import type { Broker } from '../broker';
import type { Sockets } from '../sockets';
import { clients } from './clients';
import { messages } from './messages';
import { quotes } from './quotes';
import { traffic } from './traffic';

const LOOPBACK = /^(::ffff:)?127\.|^::1$/;

const fromHere: RequestHandler = ({ socket }, _res, next) =>
  next(LOOPBACK.test(socket.remoteAddress ?? '') ? undefined : 'router');

/** For tests, and for anyone who wants to play: prepares what happens and tells what happened. */
export const control = (broker: Broker, sockets: Sockets) => {
  const calls = Router()
    .use(fromHere, clients(broker), quotes(broker), traffic(broker), messages(broker, sockets))
    .post('/reset', (_req, res) => {
      broker.reset();
      res.json({});
    });
  return Router().use('/control', calls);
};
