import { randomBytes } from 'node:crypto';
import type { Client } from './clients';

export interface Session {
  client: Client;
  access: string;
  refresh: string;
  expires: number;
}

const HOURS = 12;
const later = (now: Date) => now.getTime() + HOURS * 3_600_000;

/** Who is signed in. Access ends by itself when it isn't used; what refreshes it lasts until the sign-out. */
export const createSessions = (now: () => Date) => {
  let sessions: Session[] = [];
  return {
    open: (client: Client): Session => {
      const token = () => randomBytes(24).toString('base64url');
      const session = { client, access: token(), refresh: token(), expires: later(now()) };
      sessions = [...sessions.slice(-999), session];
      return session;
    },
    /** The live session behind an access token; being used prolongs it. */
    use: (access: unknown) => {
      const session = sessions.find((one) => one.access === access && one.expires > now().getTime());
      if (session) session.expires = later(now());
      return session;
    },
    /** Whose access it was, live or not, until the sign-out. */
    of: (token: unknown) => sessions.find((one) => one.access === token || one.refresh === token),
    close: (session: Session) => {
      sessions = sessions.filter((one) => one !== session);
    },
    /** Ends the access of a client everywhere, as the passing of time would. */
    expire: (client: Client) => {
      for (const session of sessions) if (session.client === client) session.expires = 0;
    },
  };
};
