import type { OverbookAccount, OverbookHistoryEntry } from '@/model/funds';
import type { Client } from '../../clients';
import { accepts, anyText, id, oneOf, type Parsed, text, typedAmount } from '../../http/fields';
import { signedIn } from '../../http/operations';
import { notify } from '../../inbox';
import { cents, figures } from '../../market/money';
import { remember } from '../../memory';
import { refuseUnless } from '../../refusal';
import { jakartaTime } from '../../serverTime';
import type { World } from '../../world';
import { credentialFields } from '../auth/secrets';
import { partnerOf } from '../referral/dashboard/partner';
import { amountText, CURRENCY_IDS, moneyTerms, moneyText } from './terms';
import { activeAccounts, available, checkProof, daysAgo, heldOn, holds, requestNumber } from './transfers';

const LEAST = { USD: 1, IDR: 50_000 };
/** Below this margin level, in percent, nothing may leave an account. */
const MARGIN_CALL = 100;

/** A referral partner's commissions, in rupiah. */
const referralWallet = remember((client: Client) => ({ balance: partnerOf(client).isGold ? 12_750_000 : 0 }));

/** The sources and targets of an overbook: live accounts, and the referral wallet. */
const sidesOf = (client: Client, world: World) => {
  const accounts = activeAccounts(client).map((account) => ({
    terms: { ...moneyTerms(account), account_type: 'LIVE' },
    unit: 'USD' as const,
    funds: account,
    equity: () => figures(account, world.market).equity,
    available: () => available(client, account, world.market),
    isStoppedOut: () => {
      const { margin, level } = figures(account, world.market);
      return margin > 0 && level < MARGIN_CALL;
    },
  }));
  if (client.user.referral?.process_status !== 'active') return accounts;
  const funds = referralWallet(client);
  const live_id = client.user.personal_info.user_id;
  const wallet = {
    terms: {
      live_id,
      account: `R${live_id}`,
      account_type: 'EWALLET_REFERRAL',
      transaction_type_name: 'E-Wallet Referral',
      currency: 'IDR',
      tran_rate: 1,
    },
    unit: 'IDR' as const,
    funds,
    equity: () => funds.balance,
    available: () => cents(funds.balance - heldOn(client, live_id)),
    isStoppedOut: () => false,
  };
  return [...accounts, wallet];
};
type Side = ReturnType<typeof sidesOf>[number];

const listEntry = ({ terms, equity }: Side): OverbookAccount => ({
  ...terms,
  account_label: `${terms.transaction_type_name} ${terms.account}`,
  equity: equity(),
  equity_convert: cents(equity() * terms.tran_rate),
});

const historySide = ({ terms }: Side) => ({
  account: terms.account,
  transaction_type_name: terms.transaction_type_name,
  currency_code: terms.currency,
});

const record = (
  serial: number,
  date: string,
  from: Side,
  to: Side,
  amount: number,
): OverbookHistoryEntry => ({
  created_date: date,
  request_no: requestNumber('OB', date, serial),
  amount: amountText(from.unit, amount),
  currency_code: from.unit,
  from_account: historySide(from),
  to_account: historySide(to),
  status_name: 'Waiting',
});

const histories = remember((_client: Client) => ({}) as { entries?: OverbookHistoryEntry[] });

/** The newest first. */
const requests = (client: Client, world: World) => {
  const [to, from] = sidesOf(client, world);
  const past = (index: number) => ({
    ...record(
      6 - index,
      daysAgo(5 + index * 16),
      from!,
      to!,
      (1 + ((index * 3) % 5)) * 50 * LEAST[from!.unit],
    ),
    status_name: index === 2 ? 'Rejected' : 'Approved',
  });
  return (histories(client).entries ??= client.hasPast && from ? [0, 1, 2, 3, 4, 5].map(past) : []);
};

// Empty fields aren't sent, so a missing one gets a message for the user.
const fields = {
  from_account_type: text.optional(),
  to_account_type: text.optional(),
  live_id_1: id.optional(),
  live_id_2: id.optional(),
  amount: typedAmount.optional(),
  ip_address_request: anyText,
  created_via: text,
  currency_id: oneOf(CURRENCY_IDS.IDR, CURRENCY_IDS.USD),
};

const check = (world: World, client: Client, body: Parsed<typeof fields>) => {
  refuseUnless(client.allows.overbook, 'Overbook belum tersedia untuk akun Anda.');
  refuseUnless(body.live_id_1 && body.live_id_2, 'Pilih akun asal dan akun tujuan.');
  const sides = sidesOf(client, world);
  const find = (liveId?: string, type?: string) =>
    sides.find(({ terms }) => String(terms.live_id) === liveId && terms.account_type === type);
  const from = find(body.live_id_1, body.from_account_type);
  const to = find(body.live_id_2, body.to_account_type);
  refuseUnless(from && to?.unit === 'USD', 'Akun tidak ditemukan.');
  refuseUnless(from !== to, 'Akun asal dan akun tujuan tidak boleh sama.');
  refuseUnless(body.currency_id === CURRENCY_IDS[from.unit], 'Mata uang tidak sesuai dengan akun asal.');
  refuseUnless(
    !from.isStoppedOut(),
    'Margin level akun asal terlalu rendah untuk melakukan Overbook. Tambah dana atau tutup sebagian posisi.',
    {
      internal_code: 'STOP_OUT',
    },
  );
  const { amount } = body;
  refuseUnless(amount, 'Jumlah dana harus diisi.');
  refuseUnless(
    amount >= LEAST[from.unit],
    `Minimal overbook adalah ${moneyText(from.unit, LEAST[from.unit])}.`,
  );
  const most = Math.max(0, from.available());
  refuseUnless(
    amount <= most,
    `Dana tidak mencukupi. Dana yang dapat dipindahkan: ${moneyText(from.unit, most)}.`,
  );
  return { from, to, amount };
};

export const overbooks = signedIn({
  'GET /v3/overbook/attributes': ({ world, client }) => {
    const sides = sidesOf(client, world);
    return {
      account_list_from: sides.map(listEntry),
      account_list_to: sides.filter(({ unit }) => unit === 'USD').map(listEntry),
    };
  },

  'POST /v3/request/overbook-request-validate': accepts({ json: fields }, ({ world, client, body }) => {
    check(world, client, body);
    return {};
  }),

  'POST /v3/request/overbook-request': accepts({ json: { ...fields, ...credentialFields } }, async (call) => {
    const { world, client, body, raw } = call;
    const signed = Object.fromEntries(Object.keys(fields).map((name) => [name, raw.body[name]]));
    await checkProof(call, body, 'OVERBOOK', signed);
    const { from, to, amount } = check(world, client, body);
    const history = requests(client, world);
    const request = record(history.length + 1, jakartaTime(world.now()), from, to, amount);
    const hold = { liveId: from.terms.live_id, amount };
    holds(client).add(hold);
    history.unshift(request);

    world.backOffice.schedule(() => {
      holds(client).delete(hold);
      const isMoved = amount <= from.available();
      // Between accounts with different rates, the amount is converted through rupiah.
      const received = cents((amount * from.terms.tran_rate) / to.terms.tran_rate);
      if (isMoved) {
        from.funds.balance = cents(from.funds.balance - amount);
        to.funds.balance = cents(to.funds.balance + received);
      }
      request.status_name = isMoved ? 'Approved' : 'Rejected';
      const ending = isMoved
        ? `telah masuk ke akun ${to.terms.account} sebagai ${moneyText('USD', received)}`
        : 'gagal karena dana tidak mencukupi';
      notify(world, client, {
        type: 'transaction',
        subject: `Pemindahan Dana ${isMoved ? 'Berhasil' : 'Gagal'}`,
        message: `<p>Overbook ${moneyText(from.unit, amount)} dari akun ${from.terms.account} ${ending}.</p>`,
      });
    });
    return {};
  }),

  'GET /v3/request/overbook': ({ world, client }) => requests(client, world),
});
