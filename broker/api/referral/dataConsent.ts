import type { ConsentText } from '@/model/referral';
import type { Client } from '../../clients';
import { accepts, id, oneOf, text } from '../../http/fields';
import { signedIn } from '../../http/operations';
import { remember } from '../../memory';
import { refuseUnless } from '../../refusal';
import { ownAccount } from '../accounts/ownAccount';
import { CODE } from '../auth/otp';
import { consentedAccounts, hasReferrer } from './dashboard/referred';

const CONSENT_TEXT: ConsentText = {
  agreement_header: 'Persetujuan Menampilkan Data Pribadi',
  agreement_body:
    '<p>Saya mengizinkan QIVA menampilkan data berikut kepada referral yang memperkenalkan saya:</p>' +
    '<ol><li>nama, alamat email dan nomor handphone;</li><li>nomor akun, balance dan equity;</li><li>riwayat transaksi.</li></ol>' +
    '<p>Persetujuan ini dapat saya cabut kapan saja melalui menu Pengaturan.</p>',
};

/** The accounts for which the client has said yes or no. */
const answeredAccounts = remember((_client: Client) => new Set<string>());

/** The clients of the fixtures count as referred unless they are partners. */
const isReferred = (client: Client, login: string) =>
  client.accounts[login]?.mode === 'live' &&
  (hasReferrer(client) || (!!client.hasPast && !client.user.referral?.process_status));

const whyNotAsked = (client: Client, login: string, keyCode: string | undefined) => {
  if (keyCode && keyCode !== CODE) return 'Link persetujuan tidak valid atau sudah kedaluwarsa.';
  if (!isReferred(client, login)) return 'Akun ini tidak memiliki referral.';
  return consentedAccounts(client).has(login) ? 'Anda sudah memberikan persetujuan.' : null;
};

export const dataConsent = signedIn({
  /** Home asks once for accounts flagged `is_under_referral`; the link in a partner's mail asks again. */
  'GET /v3/referral/check-popup': accepts(
    { query: { account: id, key_code: text.optional() } },
    ({ client, query }) => {
      const { login, flags } = ownAccount(client, query.account);
      const message = whyNotAsked(client, login, query.key_code);
      const isDue = !!query.key_code || (!!flags.is_under_referral && !answeredAccounts(client).has(login));
      return { is_show_popup: isDue && !message, message, agreement: CONSENT_TEXT };
    },
  ),

  'GET /v3/client-settings/toggle-referral-data-status': accepts(
    { query: { account: id } },
    ({ client, query }) => ({
      is_show_toggle: isReferred(client, query.account),
      is_agree: Number(consentedAccounts(client).has(query.account)),
    }),
  ),

  'GET /v3/client-settings/toggle-referral-data-agreement-view': accepts(
    { query: { account: id } },
    () => CONSENT_TEXT,
  ),

  'POST /v3/client-settings/toggle-referral-data-submit': accepts(
    { json: { account: id, is_agree: oneOf(0, 1) } },
    ({ client, body }) => {
      const { login, flags } = ownAccount(client, body.account);
      refuseUnless(isReferred(client, login), 'Akun ini tidak memiliki referral.');
      if (body.is_agree) consentedAccounts(client).add(login);
      else consentedAccounts(client).delete(login);
      answeredAccounts(client).add(login);
      flags.is_agree_show_data_transaction = !!body.is_agree;
      return { is_agree: body.is_agree };
    },
  ),
});
