import { setTimeout as wait } from 'node:timers/promises';
import type { RequestHandler } from 'express';
import type { Broker } from '../broker';

/** A scripted reply, delay or failure for the next matching requests. */
export interface ScriptedReply {
  method?: string;
  /** The path, with or without the service before it. */
  path?: string;
  /** Of a gateway call. */
  mode?: string | number;
  times: number;
  status?: number;
  body?: unknown;
  /** In ms. */
  delay?: number;
  /** Never answered. */
  silent?: boolean;
  /** The connection is lost. */
  drop?: boolean;
}

export const scripted =
  (broker: Broker): RequestHandler =>
  async (req, res, next) => {
    const reply = broker.replies.find(
      ({ method, path, mode }) =>
        (!method || method.toUpperCase() === req.method) &&
        (!path || req.path.endsWith(path)) &&
        (mode === undefined || String(mode) === String(req.body.mode)),
    );
    if (!reply) return next();
    reply.times -= 1;
    if (reply.times <= 0) broker.replies = broker.replies.filter((one) => one !== reply);
    if (reply.silent) return;
    if (reply.delay) await wait(reply.delay, undefined, { ref: false });
    if (reply.drop) req.socket.destroy();
    else if (reply.status || reply.body !== undefined) res.status(reply.status ?? 200).json(reply.body ?? {});
    else next();
  };
