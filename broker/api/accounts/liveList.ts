import type { LiveListEntry } from '@/model/accountList';
import { accountsOf, type Client } from '../../clients';
import { accepts, oneOf, repeated, text } from '../../http/fields';
import { Reply, signedIn } from '../../http/operations';
import type { Account } from '../../market/account';
import type { Market } from '../../market/market';
import { needsCall, pendingVerification } from '../ekyc/verification';
import { hasFreeSwap } from './freeSwap';
import { leverageOf } from './leverage';
import { listEntry } from './listEntry';
import { STATUS_LABELS } from './statusLabels';

const toListEntry = (account: Account, client: Client, market: Market): LiveListEntry => {
  const { id, status, isFreeSwap = false } = account;
  const isActive = status === 'active';
  const isUsable = isActive || status === 'deposit_now';
  const review = pendingVerification(client);
  return {
    ...listEntry(account, client, market),
    ...(isUsable && leverageOf(account)),
    id,
    status_code: status,
    status_label: STATUS_LABELS[status],
    meta_server_label: account.server,
    transaction_type: { rule_description: account.type },
    is_register_free_swap_program: isFreeSwap,
    buttons: {
      schedule_call_data: {
        is_allow_schedule_call: !!review && review.account === account && needsCall(review),
        live_id: id,
        process_id: id,
      },
      is_show_reactivate_account: status === 'inactive',
      is_show_password_investor: isUsable,
      is_show_account_data: status !== 'incomplete',
      is_show_deposit: isUsable,
      is_show_withdrawal: isActive,
      is_show_overbook: isActive,
      is_show_change_password_meta: isUsable,
      is_show_high_leverage: isActive,
      is_show_register_free_swap: isActive && !isFreeSwap,
      is_show_nonactive_free_swap: isFreeSwap,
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
      return new Reply({ status: 1, data, is_person_register_free_swap_program: hasFreeSwap(client) });
    },
  ),
});
