import { accountsOf, type Client } from '../../clients';
import { accepts } from '../../http/fields';
import { Reply, signedIn } from '../../http/operations';
import { pageNumber, paginate } from '../../http/paging';
import { notify } from '../../inbox';
import type { Account } from '../../market/account';
import { cents } from '../../market/money';
import { remember } from '../../memory';
import { refuseUnless } from '../../refusal';
import { DAY_MS, jakartaTime } from '../../serverTime';
import type { World } from '../../world';
import { ownLiveAccount } from '../accounts/ownAccount';
import { amountText, type Currency, moneyTerms, moneyText } from '../funds/terms';

const STATUS = {
  Menunggu: '1',
  Diterima: '2',
  Tertunda: '3',
  Ditolak: '4',
  Diproses: '6',
  Retur: '8',
};

export interface Deposit {
  id: number;
  date: Date;
  account: Account;
  /** "Manual", "Virtual Account" or an e-wallet's name. */
  method: string;
  currency: Currency;
  amount: number;
  status: keyof typeof STATUS;
  fromBank?: string;
  proofUrl?: string;
}

const PAST: Pick<Deposit, 'method' | 'currency' | 'amount' | 'status'>[] = [
  { method: 'Manual', currency: 'IDR', amount: 8_125_000, status: 'Menunggu' },
  { method: 'Virtual Account', currency: 'IDR', amount: 16_250_000, status: 'Diterima' },
  { method: 'OVO', currency: 'IDR', amount: 750_000, status: 'Diterima' },
  { method: 'Manual', currency: 'USD', amount: 2500, status: 'Diterima' },
  { method: 'Manual', currency: 'IDR', amount: 5_000_000, status: 'Ditolak' },
  { method: 'Virtual Account', currency: 'IDR', amount: 32_500_000, status: 'Diterima' },
  { method: 'Manual', currency: 'IDR', amount: 1_500_000, status: 'Retur' },
];

/** A client's deposits, the newest first. */
export const depositsOf = remember((client: Client): Deposit[] => {
  const [account] = accountsOf(client, 'live');
  if (!client.hasPast || !account) return [];
  return Array.from({ length: 24 }, (_, index) => ({
    // Only the newest is still pending.
    ...PAST[index && 1 + ((index - 1) % (PAST.length - 1))]!,
    id: 9024 - index,
    date: new Date(Date.now() - (1 + index * 9.3) * DAY_MS),
    account,
    fromBank: 'Bank Nusantara',
  }));
});

export const acceptsDeposits = ({ status }: Account) => status === 'active' || status === 'deposit_now';

/** The live account that a request wants to fund. */
export const fundedAccount = (client: Client, liveId: string) => {
  const account = ownLiveAccount(client, liveId);
  refuseUnless(acceptsDeposits(account), 'Akun ini belum dapat menerima deposit.');
  return account;
};

export const record = (world: World, client: Client, request: Omit<Deposit, 'id' | 'date' | 'status'>) => {
  const deposits = depositsOf(client);
  const deposit: Deposit = {
    ...request,
    id: (deposits[0]?.id ?? 9000) + 1,
    date: world.now(),
    status: 'Menunggu',
  };
  deposits.unshift(deposit);
  return deposit;
};

/** Puts a deposit's money into its account, once. */
export const credit = (world: World, client: Client, deposit: Deposit) => {
  if (deposit.status === 'Diterima') return;
  const { account, currency, amount } = deposit;
  deposit.status = 'Diterima';
  account.balance = cents(
    account.balance + amount / (currency === 'IDR' ? moneyTerms(account).tran_rate : 1),
  );
  delete account.firstDeposit;
  if (account.status === 'deposit_now') account.status = 'active';
  notify(world, client, {
    type: 'transaction',
    subject: 'Deposit Berhasil',
    message: `<p>Deposit ${moneyText(currency, amount)} telah masuk ke akun ${account.login}.</p>`,
  });
};

/** The fields that the history and the detail share. */
export const describe = ({ account, currency, amount, status }: Deposit) => ({
  account: account.login,
  currency,
  amount: amountText(currency, amount),
  status_id: STATUS[status],
  status_label: status,
});

export const history = signedIn({
  'GET /v3/deposit/list': accepts({ query: { page: pageNumber } }, ({ client, query }) => {
    const { items, total } = paginate(depositsOf(client), query.page);
    const data = items.map((deposit) => ({
      ...describe(deposit),
      date: jakartaTime(deposit.date),
      deposit_request_id: deposit.id,
      created_via: deposit.method,
      account_curr_code: moneyTerms(deposit.account).currency,
      transaction_type_name: moneyTerms(deposit.account).transaction_type_name,
    }));
    return new Reply({ status: 1, data, totalCount: total });
  }),
});
