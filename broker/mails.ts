import type { Client } from './clients';
import { remember } from './memory';
import type { World } from './world';

export interface Mail {
  to: string;
  subject: string;
  /** The app link, as a phone opens it. */
  link: string;
  /** The address that opens the link in a browser. */
  url: string;
}

/** The mails sent so far, the oldest first. */
export const mails = remember((_world: World) => [] as Mail[]);

export const sendMail = (
  world: World,
  client: Client,
  origin: string,
  content: Pick<Mail, 'subject' | 'link'>,
) => {
  const mail = { to: client.email, ...content, url: `${origin}/?link=${encodeURIComponent(content.link)}` };
  mails(world).push(mail);
  world.channels.mail?.(mail);
};
