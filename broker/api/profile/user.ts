import { createHash } from 'node:crypto';
import { z } from 'zod';
import type { AccountEntry, User } from '@/model/account';
import type { SiteProfile } from '@/model/profile';
import { accountsOf, type Client } from '../../clients';
import { accepts, anyText, file, id, oneOf, text } from '../../http/fields';
import { signedIn } from '../../http/operations';
import type { Account } from '../../market/account';
import type { Market } from '../../market/market';
import { figures } from '../../market/money';
import { keepUpload } from '../../pages/uploads';
import { STATUS_LABELS } from '../accounts/statusLabels';
import { positionRatios } from '../markets/positionRatios';
import { clientsUnder } from '../referral/dashboard/partner';
import { profileOf } from './profileRecord';

const entry = (account: Account, market: Market): AccountEntry => {
  const { balance, equity } = figures(account, market);
  const { login, mode, id, server, group, lot, status, flags } = account;
  return {
    account: login,
    server,
    group_meta: group,
    lot,
    portofolio_info: { balance, equity },
    ...(mode === 'demo'
      ? { demo_id: id }
      : { live_id: id, status_code: status, live_account_status: STATUS_LABELS[status] }),
    ...flags,
  };
};

export const userRecord = (client: Client, market: Market): User => ({
  ...client.user,
  referral: { ...client.user.referral, total_client: clientsUnder(client) },
  personal_info: { address: profileOf(client).personal_domisili, ...client.user.personal_info },
  live_accounts: accountsOf(client, 'live').map((account) => entry(account, market)),
  demo_accounts: accountsOf(client, 'demo').map((account) => entry(account, market)),
});

const SALES = {
  sales_name: 'Rina Wulandari',
  phone: '6281122334455',
  email: 'rina@qiva.test',
  alias_link: 'QIVA01',
  sales_division: 'Jakarta Sudirman',
};

const siteProfile = (client: Client): SiteProfile => ({
  total_account: { total_active: accountsOf(client, 'live').length, total_position_finance_waiting: 0 },
  client_sales: SALES,
  client_detail: { email: client.email },
  info_account: { nationality_type_id: 1 },
  is_person: true,
  is_allow_deposit: client.allows.deposit,
  is_allow_withdrawal: client.allows.withdrawal,
  is_allow_overbook: client.allows.overbook,
});

const dataQuery = z.discriminatedUnion('type', [
  z.strictObject({ type: oneOf('initial_data') }),
  z.strictObject({ type: oneOf('open_position_ratio'), account: id, symbol: text.optional() }),
]);

export const user = signedIn({
  'GET /v3/data/get-data': accepts({ query: dataQuery }, ({ world, client, query }) => {
    if (query.type === 'initial_data') return userRecord(client, world.market);
    return positionRatios(query.symbol);
  }),

  'GET /v3/site/profile': accepts(
    { query: { alias: text.optional(), alias_type: text.optional() } },
    ({ client }) => siteProfile(client),
  ),

  'POST /v3/public/encrypt-id': accepts({ form: { key: text, user_id: id } }, ({ body }) => ({
    id: createHash('sha256').update(body.user_id).digest('hex').slice(0, 32),
  })),

  'POST /v3/fcm/add-token': accepts(
    { json: { fcm_token: anyText, app_version: text, os_version: id, platform: oneOf('iOS', 'Android') } },
    () => ({}),
  ),

  'POST /v3/profile/change-avatar': accepts(
    { form: { file_upload: file } },
    ({ world, client, body, origin }) => {
      client.user.picture_url = origin + keepUpload(world, body.file_upload);
      return {};
    },
  ),

  'POST /v3/account/submit-privacy-policy': accepts(
    { json: { is_agree: oneOf(1), submit_date: z.iso.date() } },
    ({ client }) => {
      client.user.is_show_agreement_privacy_policy = false;
      return {};
    },
  ),
});
