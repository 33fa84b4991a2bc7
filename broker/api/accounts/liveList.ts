import type { LiveListEntry } from '@/model/accountList';
import type { LiveStatus } from '@/model/account';
import { accountsOf, type Client } from '../../clients';
import { accepts, oneOf, repeated, text } from '../../http/fields';
import { Reply, signedIn } from '../../http/operations';
import type { Account } from '../../market/account';
import type { Market } from '../../market/market';
import { figures } from '../../market/money';

const LABELS: Record<LiveStatus, string> = {
  active: 'Aktif',
  deposit_now: 'Deposit Sekarang',
  process: 'Dalam Proses',
  incomplete: 'Belum Lengkap',
  suspended: 'Ditangguhkan',
  suspendnow: 'Ditangguhkan',
  rejected: 'Ditolak',
  inactive: 'Tidak Aktif',
};

const toListEntry = (account: Account, { user }: Client, market: Market): LiveListEntry => {
  const isActive = account.status === 'active';
  return {
    ...{ id: account.id, account: account.login, user_id: user.personal_info.user_id },
    ...{ status_code: account.status, status_label: LABELS[account.status] },
    ...{ meta_server_label: account.server, meta_version: 'MT5' },
    transaction_type: { rule_description: account.lot < 0.1 ? 'Micro' : 'Standard' },
    last_equity: figures(account, market).equity,
    leverage_description: '1:100',
    leverage_status_id: '1',
    buttons: {
      schedule_call_data: { is_allow_schedule_call: false, live_id: account.id, process_id: account.id },
      is_show_account_data: true,
      is_show_deposit: isActive,
      is_show_withdrawal: isActive,
      is_show_overbook: isActive,
      is_show_trade_now: isActive,
    },
  };
};

export const liveList = signedIn({
  'GET /v3/live/list': accepts(
    { query: { limit: repeated(oneOf('-1')), 'search[account]': text.optional() } },
    ({ world, client, query }) => {
      const login = query['search[account]'];
      const data = accountsOf(client, 'live')
        .filter((account) => !login || account.login === login)
        .map((account) => toListEntry(account, client, world.market));
      return new Reply({ status: 1, data, is_person_register_free_swap_program: false });
    },
  ),

  /** Status 1 would ask the client for further documents. */
  'GET /v3/ekyc/cek-upgrade-cdd': () =>
    new Reply({ status: 0, data: { info_account: { nationality_type_id: 1 } } }),
});
