import { z } from 'zod';
import type { LiveAccountDetail, RebateSummary } from '@/model/accountList';
import { accountsOf, type Client } from '../../clients';
import { LISTS } from '../../fixtures/lists';
import { accepts, id } from '../../http/fields';
import { signedIn } from '../../http/operations';
import { cents } from '../../market/money';
import { DOCUMENTS } from '../../pages/documents';
import { applicationOf } from '../ekyc/application';
import { bankAccountsOf } from '../funds/bankAccounts';
import { profileOf } from '../profile/profileRecord';
import { ownLiveAccount } from './ownAccount';

/** The client's data, as the app shows it with a live account. */
const registered = (client: Client): LiveAccountDetail => {
  const [first, ...rest] = client.user.personal_info.name.split(' ');
  const [bank] = bankAccountsOf(client);
  const text = (name: string) => String(profileOf(client)[name] ?? '');
  const option = (name: string, list: string) => LISTS[list]?.[Number(text(name)) - 1];
  return {
    client_first_name: first,
    client_last_name: rest.join(' '),
    client_profile: {
      mother_name: text('personal_mother_name'),
      marital_type: option('personal_marital_type', 'personalmaritaltype'),
      relation_name: text('personal_relation_name'),
      gender: option('personal_gender', 'personalgender'),
    },
    job: {
      job_type: option('job_type', 'jobtype'),
      job_address: text('job_address'),
      job_fax: text('job_fax'),
      job_company_name: text('job_company_name'),
      job_exp_year: Number(text('job_exp')),
    },
    emergency_contact: {
      emergency_name: text('emergency_name'),
      emergency_phone: text('emergency_phone'),
      emergency_address: text('emergency_address'),
      emergency_relation: text('emergency_relation'),
      emergency_zip: text('emergency_zip'),
    },
    bank_account: {
      bank_name: bank?.bank_name,
      bank_account_type: bank?.bank_account_type_name,
      bank_branch: bank?.bank_branch,
      bank_phone_number: String(applicationOf(client).answers.bank_phone_number ?? ''),
      bank_account_no: bank?.bank_account_no,
    },
  };
};

export const records = signedIn({
  'GET /v3/live/view': accepts({ query: { live_id: id } }, ({ client, query }) => {
    ownLiveAccount(client, query.live_id);
    return registered(client);
  }),

  'GET /v3/live/document-account': accepts({ query: { id } }, ({ client, query, origin }) => {
    ownLiveAccount(client, query.id);
    return DOCUMENTS.map(({ title, path }) => ({ title, file: origin + path }));
  }),

  'GET /v3/rebate/my-rebate': accepts(
    { query: { filter_period: z.iso.date() } },
    ({ world, client }): RebateSummary => {
      const list = accountsOf(client, 'live')
        .filter(({ status, rebate }) => status === 'active' && rebate)
        .map(({ login, history, rebate = 0 }) => {
          const lots = cents(history.reduce((total, order) => total + (order.ending ? 0 : order.lots), 0));
          const amount = Math.floor(lots) * rebate;
          return {
            account: login,
            sub_total_lot: lots,
            sub_total_amount: amount,
            detail: { pro_rebate_amount: amount },
          };
        });
      const total = list.reduce((sum, { sub_total_amount }) => sum + sub_total_amount, 0);
      return { grand_total_rebate_amount: total, period: world.now().toISOString(), list };
    },
  ),
});
