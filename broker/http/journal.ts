import type { IncomingHttpHeaders } from 'node:http';
import type { RequestHandler } from 'express';
import type { Broker } from '../broker';

export interface Received {
  time: string;
  method: string;
  path: string;
  query: unknown;
  headers: IncomingHttpHeaders;
  body: unknown;
}

/** An event that the app reported to an outside service. */
export interface Report {
  time: string;
  service: string;
  name: string;
  properties: object;
}

const KEPT = 5000;

export const keep = <Entry>(list: Entry[], entry: Entry) => {
  list.push(entry);
  if (list.length > KEPT) list.splice(0, KEPT / 10);
};

/** Files are recorded by name, type and size. */
const withoutFiles = (body: unknown) =>
  typeof body !== 'object' || body === null
    ? body
    : Object.fromEntries(
        Object.entries(body).map(([field, value]) => [
          field,
          value instanceof Blob ? { name: (value as File).name, type: value.type, size: value.size } : value,
        ]),
      );

export const journal =
  (broker: Broker): RequestHandler =>
  ({ method, path, query, headers, body }, _res, next) => {
    const time = new Date().toISOString();
    keep(broker.requests, { time, method, path, query, headers, body: withoutFiles(body) });
    next();
  };
