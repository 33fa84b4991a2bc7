import type { IncomingHttpHeaders } from 'node:http';
import type { RequestHandler } from 'express';

export const LOCAL = /^https?:\/\/(localhost|127\.0\.0\.1|\[::1\])(:\d+)?$/;

/** Browsers let any page open a WebSocket, so its origin is checked. Phones send the broker's own address. */
export const isOwnPage = ({ origin, host }: IncomingHttpHeaders) =>
  !origin || LOCAL.test(origin) || origin.replace(/^https?:\/\//, '') === host;

/** CORS for an app that is served from another local port. */
export const crossOrigin: RequestHandler = (req, res, next) => {
  const { origin } = req.headers;
  if (origin && LOCAL.test(origin)) {
    res.set('Access-Control-Allow-Origin', origin).vary('Origin');
    res.set('Access-Control-Allow-Methods', 'GET, POST, PUT, PATCH, DELETE');
    res.set('Access-Control-Allow-Headers', req.get('Access-Control-Request-Headers') ?? '*');
    res.set('Access-Control-Max-Age', '600');
  }
  if (req.method === 'OPTIONS') res.sendStatus(204);
  else next();
};
