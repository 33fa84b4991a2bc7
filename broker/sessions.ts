import { randomBytes } from 'node:crypto';
import type { Client } from './clients';
import { HOUR_MS } from './serverTime';

export interface Session {
  client: Client;
  access: string;
  refresh: string;
  expires: number;
}

const HOURS = 12;
const expiryFrom = (now: Date) => now.getTime() + HOURS * HOUR_MS;

/** Who is signed in. An access token expires when it isn't used; its refresh token lasts until the sign-out. */
export const createSessions = (now: () => Date) => {
  let sessions: Session[] = [];
  return {
    open: (client: Client): Session => {
      const token = () => randomBytes(24).toString('base64url');
      const session = { client, access: token(), refresh: token(), expires: expiryFrom(now()) };
      sessions = [...sessions.slice(-999), session];
      return session;
    },
    /** The valid session of an access token. Each use extends it. */
    use: (access: unknown) => {
      const session = sessions.find((one) => one.access === access && one.expires > now().getTime());
      if (session) session.expires = expiryFrom(now());
      return session;
    },
    /** The session of an access or refresh token, expired or not, until the sign-out. */
    of: (token: unknown) => sessions.find((one) => one.access === token || one.refresh === token),
    close: (session: Session) => {
      sessions = sessions.filter((one) => one !== session);
    },
    /** Expires all of a client's access tokens. */
    expire: (client: Client) => {
      for (const session of sessions) if (session.client === client) session.expires = 0;
    },
  };
};
