import { randomUUID } from 'node:crypto';
import { PLATFORM_VALUE } from '@/config/constants';
import type { Client } from '../../clients';
import { accepts, id, oneOf, text, typedAmount } from '../../http/fields';
import { signedIn } from '../../http/operations';
import { remember } from '../../memory';
import { refuseUnless } from '../../refusal';
import { jakartaTime } from '../../serverTime';
import type { World } from '../../world';
import { moneyTerms, moneyText } from '../funds/terms';
import { logoPath } from './guide';
import { credit, type Deposit, depositsOf, fundedAccount, record } from './ledger';
import { allowsEwallet, EWALLET_LIMITS, leastDeposit } from './methods';

export const PROVIDERS = [
  { id: 128, name: 'OVO', colour: '#4c3494', hasCheckout: true },
  { id: 129, name: 'DANA', colour: '#1479c9', hasCheckout: false },
  { id: 130, name: 'LinkAja', colour: '#d2232a', hasCheckout: true },
];
type Provider = (typeof PROVIDERS)[number];

/** The share of a payment that is deposited. The rest is the fee. */
const NET_SHARE = 0.98;

/** The client's account at a provider, which keeps its balance while it isn't linked. */
interface Wallet {
  id: number;
  provider: Provider;
  balance: number;
  phone?: string;
}

/** What the client confirms or declines on a provider's page. */
export interface Authorization {
  kind: 'link' | 'payment';
  client: Client;
  wallet: Wallet;
  /** What the page lists. */
  facts: Record<string, string>;
  deposit?: Deposit;
  /** Undefined while pending. */
  isApproved?: boolean;
  /** Executes the request; false when that is no longer possible. */
  approve: () => boolean;
}

const phonesOf = ({ hasPast, user: { personal_info } }: Client) => [
  { id: 1, phone_number: `+${personal_info.mobile_phone}` },
  ...(hasPast ? [{ id: 2, phone_number: `+6285711${personal_info.user_id}` }] : []),
];

const walletsOf = remember((client: Client): Wallet[] => [
  {
    id: 501,
    provider: PROVIDERS[0]!,
    balance: 4_750_000,
    phone: client.hasPast ? phonesOf(client)[0]!.phone_number : undefined,
  },
  { id: 502, provider: PROVIDERS[1]!, balance: 25_000_000 },
  { id: 503, provider: PROVIDERS[2]!, balance: 1_250_000 },
]);

/** By reference. */
export const authorizations = remember((_world: World) => new Map<string, Authorization>());

/** Only the first decision counts. */
export const decide = (authorization: Authorization, isConfirmed: boolean) => {
  authorization.isApproved ??= isConfirmed && authorization.approve();
  if (!authorization.isApproved && authorization.deposit) authorization.deposit.status = 'Ditolak';
  return authorization.isApproved;
};

const request = (world: World, origin: string, authorization: Authorization) => {
  const reference = randomUUID();
  authorizations(world).set(reference, authorization);
  return { reference, url: `${origin}/site/deposit/provider/${reference}` };
};

const ownAuthorization = (world: World, client: Client, kind: Authorization['kind'], reference: string) => {
  const found = authorizations(world).get(reference);
  refuseUnless(found?.client === client && found.kind === kind, 'Transaksi tidak ditemukan.');
  return found;
};

const walletAt = (client: Client, providerId: string) => {
  const wallet = walletsOf(client).find(({ provider }) => String(provider.id) === providerId);
  refuseUnless(wallet, 'E-Wallet tidak ditemukan.');
  return wallet;
};

const linkedWallet = (client: Client, linkId: string) => {
  const wallet = walletsOf(client).find((one) => String(one.id) === linkId && one.phone);
  refuseUnless(wallet, 'E-Wallet belum terhubung.');
  return wallet;
};

const ewalletAccount = (client: Client, liveId: string) => {
  const account = fundedAccount(client, liveId);
  refuseUnless(allowsEwallet(account), 'E-Wallet tidak tersedia untuk jenis akun ini.');
  return account;
};

const paidThisMonth = (world: World, client: Client, { name }: Provider) => {
  const month = (date: Date) => jakartaTime(date).slice(0, 7);
  return depositsOf(client)
    .filter(
      ({ method, status, date }) =>
        method === name && status !== 'Ditolak' && month(date) === month(world.now()),
    )
    .reduce((sum, { amount }) => sum + amount, 0);
};

const idr = (amount: number) => moneyText('IDR', amount);
const branding = ({ name }: Provider, origin: string) => ({
  bank_name: name,
  bank_image: origin + logoPath(name),
});
const created_via = oneOf(PLATFORM_VALUE);
const is_success = oneOf('0', '1');

export const ewallets = signedIn({
  'GET /v3/e-wallet/list': accepts(
    { query: { live_id: id, is_refresh_balance: oneOf('1').optional() } },
    ({ client, query, origin }) => {
      ewalletAccount(client, query.live_id);
      return walletsOf(client).map(({ provider, balance, phone, ...wallet }) => ({
        ...branding(provider, origin),
        bank_id: provider.id,
        linked_ewallets: phone ? [{ balance, phone_number: phone, ewallet_bank_id: wallet.id }] : [],
      }));
    },
  ),

  'GET /v3/e-wallet/linked-attributes': accepts(
    { query: { live_id: id, bank_id: id } },
    ({ client, query }) => {
      ewalletAccount(client, query.live_id);
      const { name } = walletAt(client, query.bank_id).provider;
      const description = `<ol><li>Nomor handphone harus terdaftar di ${name}.</li><li>Nama akun ${name} harus sama dengan nama Anda di QIVA.</li></ol>`;
      return {
        client_profile_phone_list: phonesOf(client),
        information: { id: { title: 'Sebelum menghubungkan', description } },
      };
    },
  ),

  'POST /v3/e-wallet/linked-submit': accepts(
    { json: { phone_number: id, bank_id: id, created_via } },
    ({ world, client, body, origin }) => {
      const wallet = walletAt(client, body.bank_id);
      refuseUnless(!wallet.phone, 'E-Wallet ini sudah terhubung.');
      const phone = phonesOf(client).find((one) => String(one.id) === body.phone_number)?.phone_number;
      refuseUnless(phone, 'Nomor handphone tidak ditemukan.');
      const approve = () => {
        wallet.phone = phone;
        return true;
      };
      const facts = { Nama: client.user.personal_info.name, 'No. Handphone': phone };
      return {
        actions: [{ url: request(world, origin, { kind: 'link', client, wallet, facts, approve }).url }],
      };
    },
  ),

  'GET /v3/e-wallet/linked-submit-result': accepts(
    { query: { is_success, reference_id: text } },
    ({ world, client, query, origin }) => {
      const { isApproved, wallet } = ownAuthorization(world, client, 'link', query.reference_id);
      const { name } = wallet.provider;
      refuseUnless(isApproved, `Akun ${name} Anda tidak jadi dihubungkan.`);
      return {
        ...branding(wallet.provider, origin),
        information: {
          title: { id: 'Akun berhasil dihubungkan' },
          description: { id: `Kini Anda dapat melakukan deposit langsung dari saldo ${name}.` },
        },
        ewallet: {
          account: {
            name: client.user.personal_info.name,
            phone_number: wallet.phone,
            balance: wallet.balance,
          },
        },
        how_to_deposit: {
          name: { id: `Cara Deposit dengan ${name}` },
          content: {
            id: `<ol><li>1. Pilih ${name} di daftar E-Wallet.</li><li>2. Isi jumlah deposit.</li><li>3. Tekan Kirim.</li></ol>`,
          },
        },
      };
    },
  ),

  'POST /v3/e-wallet/unlinked-submit': accepts({ json: { ewallet_bank_id: id } }, ({ client, body }) => {
    const wallet = linkedWallet(client, body.ewallet_bank_id);
    delete wallet.phone;
    return { message: { id: `Akun ${wallet.provider.name} berhasil dihapus` } };
  }),

  'GET /v3/e-wallet/charge-attributes': accepts(
    { query: { live_id: id, ewallet_bank_id: id } },
    ({ client, query }) => {
      linkedWallet(client, query.ewallet_bank_id);
      const account = ewalletAccount(client, query.live_id);
      const minimum_amount = leastDeposit(account, 'IDR', EWALLET_LIMITS.minimum);
      const description = `<ul><li>Deposit ${idr(minimum_amount)} sampai ${idr(EWALLET_LIMITS.maximum)}.</li><li>Limit bulanan ${idr(EWALLET_LIMITS.monthly)}.</li></ul>`;
      return {
        account_rate: moneyTerms(account).tran_rate,
        fee_percentage: NET_SHARE,
        minimum_amount,
        maximum_amount: EWALLET_LIMITS.maximum,
        information: { id: { title: 'Perhatian', description } },
      };
    },
  ),

  'POST /v3/e-wallet/charge-submit': accepts(
    { json: { live_id: id, ewallet_bank_id: id, amount: typedAmount, created_via } },
    ({ world, client, body, origin }) => {
      const account = ewalletAccount(client, body.live_id);
      const wallet = linkedWallet(client, body.ewallet_bank_id);
      const { provider } = wallet;
      const { amount } = body;
      const total = Math.round(amount / NET_SHARE);
      const least = leastDeposit(account, 'IDR', EWALLET_LIMITS.minimum);
      refuseUnless(
        amount >= least && amount <= EWALLET_LIMITS.maximum,
        `Nominal deposit harus antara ${idr(least)} dan ${idr(EWALLET_LIMITS.maximum)}.`,
      );
      const left = EWALLET_LIMITS.monthly - paidThisMonth(world, client, provider);
      refuseUnless(amount <= left, `Nominal deposit melebihi limit bulanan. Sisa limit Anda ${idr(left)}.`);
      refuseUnless(total <= wallet.balance, 'Saldo E-Wallet Anda tidak cukup.');

      const deposit = record(world, client, { account, method: provider.name, currency: 'IDR', amount });
      const approve = () => {
        if (!wallet.phone || total > wallet.balance) return false;
        wallet.balance -= total;
        credit(world, client, deposit);
        return true;
      };
      const facts = {
        'Akun QIVA': account.login,
        Saldo: idr(wallet.balance),
        'Total Pembayaran': idr(total),
      };
      const payment: Authorization = { kind: 'payment', client, wallet, facts, deposit, approve };
      const { reference, url } = request(world, origin, payment);
      if (!provider.hasCheckout) decide(payment, true);
      return {
        reference_no: reference,
        is_need_authorization: provider.hasCheckout,
        actions: provider.hasCheckout ? { mobile_web_checkout_url: url } : {},
      };
    },
  ),

  'GET /v3/e-wallet/charge-payment-result': accepts(
    { query: { is_success: is_success.optional(), reference_no: text } },
    ({ world, client, query }) => {
      const { isApproved, deposit } = ownAuthorization(world, client, 'payment', query.reference_no);
      return { items: isApproved ? [{ amount: deposit?.amount }] : [] };
    },
  ),

  'POST /v3/e-wallet/charge-cancel-notification': accepts(
    { json: { reference_no: text, created_via } },
    ({ world, client, body }) => {
      const isPaid = decide(ownAuthorization(world, client, 'payment', body.reference_no), false);
      refuseUnless(!isPaid, 'Pembayaran sudah selesai.');
      return {};
    },
  ),
});
