import type { IncomingHttpHeaders } from 'node:http';
import type { RequestHandler } from 'express';
import type { Fields } from '@/model/api';
import type { Broker } from '../broker';
import type { Client } from '../clients';
import { Refusal } from '../refusal';
import type { Session } from '../sessions';
import type { World } from '../world';
import { strict } from './fields';

/** One request, as an operation sees it. */
export interface Call {
  world: World;
  /** Unchecked: operations read the `query` and `body` that `accepts` gives them. */
  raw: { query: Fields; body: Fields };
  headers: IncomingHttpHeaders;
  /** The address under which the app reaches the broker, for links to it. */
  origin: string;
}

export interface ClientCall extends Call {
  client: Client;
  session: Session;
}

/** A whole reply body, for replies with fields beside `data`. */
export class Reply {
  constructor(readonly body: object) {}
}

/** By method and path. What an operation returns is the reply's `data`. */
export type Operations<Request = Call> = Record<
  `${'GET' | 'POST' | 'DELETE'} /${string}`,
  (call: Request) => unknown
>;

/** Operations that need no sign-in. */
export const open = (operations: Operations): Operations =>
  Object.fromEntries(Object.entries(operations).map(([name, handle]) => [name, strict(handle)]));

/** Operations for signed-in clients. Each call gets the client behind its access token. */
export const signedIn = (operations: Operations<ClientCall>): Operations =>
  Object.fromEntries(
    Object.entries(operations).map(([name, handle]) => [
      name,
      (call: Call) => {
        const session = sessionOf(call.world, call.headers['x-access-token']);
        return strict(handle)({ ...call, session, client: session.client });
      },
    ]),
  );

/** Without a valid session the user has to sign in again: by PIN, if an expired session's client has one. */
export const sessionOf = (world: World, access: unknown) => {
  const session = world.sessions.use(access);
  if (session) return session;
  const redirect_to = world.sessions.of(access)?.client.pin ? 'LOGIN_PIN_PAGE' : 'LOGIN_PAGE';
  throw new Refusal('Sesi Anda telah habis. Silakan login kembali.', { redirect_to }, 401);
};

/** Answers the operations under a path prefix; leaves every other request to the next middleware. */
export const serve = (broker: Broker, prefix: string, ...areas: Operations[]): RequestHandler => {
  const operations = new Map<string, (call: Call) => unknown>();
  for (const [name, handle] of areas.flatMap((area) => Object.entries(area))) {
    if (operations.has(name)) throw new Error(`${name} is defined twice`);
    operations.set(name, handle);
  }
  return async (req, res, next) => {
    if (!req.path.startsWith(`${prefix}/`)) return next();
    const handle = operations.get(`${req.method} ${req.path.slice(prefix.length)}`);
    if (!handle) return next();
    const { query, headers } = req;
    const body = typeof req.body === 'object' ? req.body : {};
    const origin = `${req.protocol}://${req.get('host')}`;
    const data = await handle({ world: broker.world, raw: { query, body }, headers, origin });
    res.json(data instanceof Reply ? data.body : { status: 1, data });
  };
};
