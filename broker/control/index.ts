import { type RequestHandler, Router } from 'express';
import type { Broker } from '../broker';
import type { Sockets } from '../sockets';
import { messages } from './messages';
import { traffic } from './traffic';
import { world } from './world';

const LOOPBACK = /^(::ffff:)?127\.|^::1$/;

const fromHere: RequestHandler = ({ socket }, _res, next) =>
  next(LOOPBACK.test(socket.remoteAddress ?? '') ? undefined : 'router');

/** For tests, and for anyone who wants to play: prepares what happens and tells what happened. */
export const control = (broker: Broker, sockets: Sockets) =>
  Router().use('/control', fromHere, world(broker), traffic(broker), messages(broker, sockets));
