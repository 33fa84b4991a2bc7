import { randomInt } from 'node:crypto';
import { z } from 'zod';
import { accepts, anyText, id, oneOf, text } from '../../../http/fields';
import { signedIn } from '../../../http/operations';
import { sendMail } from '../../../mails';
import { CODE } from '../../auth/otp';
import { refuseUnless } from '../../../refusal';
import { activePartner, partnerOf, refuseTakenAlias, statusOf } from './partner';

const OWN_SALES = { alias: 'QIVA01', branch_name: 'Jakarta Sudirman', sales_name: 'Rina Wulandari' };
const OTHER_SALES = { branch_name: 'Surabaya Darmo', sales_name: 'Doni Saputra' };
const bySales = { alias: text, alias_type: oneOf('sales') };
const reactivation = z.discriminatedUnion('reactivation_type', [
  z.strictObject({ reactivation_type: z.literal('same_sales') }),
  z.strictObject({ reactivation_type: z.literal('different_sales'), ...bySales }),
]);

export const partnerLinks = signedIn({
  'GET /v3/referral/my-links': ({ client, origin }) => {
    const { alias } = activePartner(client);
    return [
      { label: 'Demo Account', url: `${origin}/site/demo/r/${alias}` },
      { label: 'Live Account', url: `${origin}/site/r/${alias}` },
      { label: 'Mobile App', url: `${origin}/site/app/r/${alias}` },
    ];
  },

  'GET /v3/referral/my-markup-links': ({ client, origin }) => {
    const link = `${origin}/site/r/${partnerOf(client).alias}`;
    return [
      { label: 'akun dengan markup', url: `${link}?m=y` },
      { label: 'akun tanpa markup', url: `${link}?m=n` },
    ];
  },

  'GET /v3/referral/generate-alias': ({ client }) => {
    const firstName = /[a-z]*/.exec(client.user.personal_info.name.toLowerCase())![0];
    return { alias_link: `${firstName.slice(0, 12)}${randomInt(1000, 10_000)}` };
  },

  'POST /v3/referral/update-alias': accepts(
    { json: { client_id: id, alias_link: anyText } },
    ({ world, client, body }) => {
      const partner = activePartner(client);
      const alias = body.alias_link.toLowerCase();
      refuseUnless(body.client_id === String(client.user.personal_info.user_id), 'Klien tidak ditemukan.');
      refuseUnless(/^[a-z\d]{3,20}$/.test(alias), 'Alias harus terdiri dari 3 sampai 20 huruf atau angka.');
      refuseTakenAlias(world, client, alias);
      partner.alias = body.alias_link;
      return {};
    },
  ),

  'POST /v3/referral/set-variable': accepts(
    { json: { is_show_ultra_low: oneOf(0, 1) } },
    ({ client, body }) => {
      activePartner(client).showsUltraLow = body.is_show_ultra_low;
      return {};
    },
  ),

  'GET /v3/referral/reactivation-attributes': accepts(
    { query: { ...bySales, alias: text.optional() } },
    ({ client, query }) => {
      refuseUnless(statusOf(client) === 'reactivation', 'Akun referral Anda tidak dapat diaktifkan kembali.');
      const { alias, ...current_sales } = OWN_SALES;
      return (query.alias ?? alias).toUpperCase() === alias
        ? { reactivation_type: 'same_sales', current_sales }
        : { reactivation_type: 'different_sales', current_sales, new_sales: OTHER_SALES };
    },
  ),

  'POST /v3/referral/reactivation-submit': accepts({ json: reactivation }, ({ world, client, origin }) => {
    const partner = partnerOf(client);
    refuseUnless(statusOf(client) === 'reactivation', 'Akun referral Anda tidak dapat diaktifkan kembali.');
    refuseUnless(!partner.hasAskedReactivation, 'Permintaan reaktivasi Anda sedang diproses.');
    partner.hasAskedReactivation = true;
    sendMail(world, client, origin, {
      subject: 'Reaktivasi Akun Referral',
      link: `kzap://referral_reactivation?key_code=${CODE}`,
    });
    return { message: { id: 'Silakan buka link di email Anda untuk mengaktifkan akun referral.' } };
  }),
});
