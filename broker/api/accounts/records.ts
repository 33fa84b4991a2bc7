import { z } from 'zod';
import type { LiveAccountDetail, RebateSummary } from '@/model/accountList';
import { accountsOf } from '../../clients';
import { accepts, id } from '../../http/fields';
import { signedIn } from '../../http/operations';
import { cents } from '../../market/money';
import { DOCUMENTS } from '../../pages/documents';
import { ownLiveAccount } from './ownAccount';

const REBATE_PER_LOT = 2;

/** As stated in the application for the account. */
const registered = (name: string): LiveAccountDetail => {
  const [first, ...rest] = name.split(' ');
  const isWoman = ['Dewi', 'Siti'].includes(first ?? '');
  const spouse = isWoman ? 'Agus Prasetyo' : 'Ratna Kusuma';
  return {
    client_first_name: first,
    client_last_name: rest.join(' '),
    client_profile: {
      mother_name: 'Sri Wahyuni',
      marital_type: 'Menikah',
      relation_name: spouse,
      gender: isWoman ? 'Perempuan' : 'Laki-laki',
    },
    job: {
      job_type: 'Pegawai Swasta',
      job_address: 'Jl. Jenderal Sudirman Kav. 52, Jakarta Selatan',
      job_fax: '0215150123',
      job_company_name: 'PT Sinar Nusantara Abadi',
      job_exp_year: 8,
    },
    emergency_contact: {
      emergency_name: spouse,
      emergency_phone: '6281298765432',
      emergency_address: 'Jl. Kemang Raya No. 18, Jakarta Selatan',
      emergency_relation: isWoman ? 'Suami' : 'Istri',
      emergency_zip: '12730',
    },
    bank_account: {
      bank_name: 'BCA',
      bank_account_type: 'Tabungan',
      bank_branch: 'KCU Sudirman',
      bank_phone_number: '0215208000',
      bank_account_no: '5270184936',
    },
  };
};

export const records = signedIn({
  'GET /v3/live/view': accepts({ query: { live_id: id } }, ({ client, query }) => {
    ownLiveAccount(client, query.live_id);
    return registered(client.user.personal_info.name);
  }),

  'GET /v3/live/document-account': accepts({ query: { id } }, ({ client, query, origin }) => {
    ownLiveAccount(client, query.id);
    return DOCUMENTS.map(({ title, path }) => ({ title, file: origin + path }));
  }),

  'GET /v3/rebate/my-rebate': accepts(
    { query: { filter_period: z.iso.date() } },
    ({ world, client }): RebateSummary => {
      const list = accountsOf(client, 'live')
        .filter(({ status }) => status === 'active')
        .map(({ login, history }) => {
          const lots = cents(history.reduce((total, order) => total + (order.ending ? 0 : order.lots), 0));
          const amount = Math.floor(lots) * REBATE_PER_LOT;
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
