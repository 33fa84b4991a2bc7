import type { DemoListEntry, DemoTopUpAttributes } from '@/model/accountList';
import { accountsOf, type Client } from '../../clients';
import { accepts, anyText, id, oneOf } from '../../http/fields';
import { signedIn } from '../../http/operations';
import { isPending } from '../../market/account';
import { refuseUnless } from '../../refusal';
import { RUPIAH_PER_DOLLAR } from '../funds/terms';
import { listEntry } from './listEntry';
import { ownAccount } from './ownAccount';

const BALANCES = [1000, 5000, 10_000, 25_000, 50_000, 100_000];

const ownDemo = (client: Client, login: string) => {
  const account = ownAccount(client, login);
  refuseUnless(account.mode === 'demo', 'Hanya balance Akun Demo yang dapat diubah.');
  return account;
};

export const demo = signedIn({
  'GET /v3/demo': accepts({ query: { filter_product_type: oneOf('SPA') } }, ({ world, client }) =>
    accountsOf(client, 'demo').map((account): DemoListEntry => ({
      ...listEntry(account, client, world.market),
      demo_id: account.id,
      meta_server: account.server,
      buttons: {
        is_show_change_password_meta: true,
        is_show_change_demo_balance: true,
        is_show_trade_now: true,
      },
    })),
  ),

  'GET /v3/demo/top-up-attributes': accepts(
    { query: { account: id } },
    ({ client, query }): DemoTopUpAttributes => ({
      initial_deposit_list: BALANCES.map((dollars) => ({
        initial_deposit: dollars,
        initial_deposit_idr: dollars * RUPIAH_PER_DOLLAR,
      })),
      has_open_transaction: !ownDemo(client, query.account).orders.every(isPending),
    }),
  ),

  'POST /v3/demo/top-up': accepts(
    { json: { account: id, initial_deposit: oneOf(...BALANCES), ip_address: anyText } },
    ({ client, body }) => {
      const account = ownDemo(client, body.account);
      refuseUnless(account.orders.every(isPending), 'Tutup semua transaksi open terlebih dahulu.');
      account.balance = body.initial_deposit;
      return {};
    },
  ),
});
