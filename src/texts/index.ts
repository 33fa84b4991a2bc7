import { accounts } from './accounts';
import { common } from './common';
import { content } from './content';
import { formMessages } from './formMessages';
import { funds } from './funds';
import { headers } from './headers';
import { home } from './home';
import { markets } from './markets';
import { more } from './more';
import { notifications } from './notifications';
import { orders } from './orders';
import { profile } from './profile';
import { referral } from './referral';
import { registration } from './registration';
import { requiredFields } from './requiredFields';
import { rewards } from './rewards';
import { signals } from './signals';
import { signIn } from './signIn';
import { ticket } from './ticket';
import { tours } from './tours';

const texts = {
  ...accounts,
  ...common,
  ...content,
  ...formMessages,
  ...funds,
  ...headers,
  ...home,
  ...markets,
  ...more,
  ...notifications,
  ...orders,
  ...profile,
  ...referral,
  ...registration,
  ...requiredFields,
  ...rewards,
  ...signals,
  ...signIn,
  ...ticket,
  ...tours,
};

export type TextKey = keyof typeof texts;
/** Keys can come from the server, so any string is allowed; editors still suggest the known ones. */
type AnyKey = TextKey | (string & {});

export function translate(key: AnyKey = '', values: Record<string, string | number> = {}): string {
  if (key === '') return '';
  if (Object.hasOwn(texts, key)) {
    return texts[key as TextKey].replace(/\$\{(\w+)\}/g, (_, name: string) => String(values[name] ?? ''));
  }
  // The server can require fields that have no text of their own here.
  if (key.endsWith('_required')) return 'Kolom ini harus diisi.';
  return `Missing translationId: ${key}`;
}
