import { act, fireEvent, screen } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { getCurrentRoute, navigate, type RouteName } from '@/services/navigation';
import {
  advanceTime,
  type Answer,
  done,
  general,
  pressButton,
  renderRoute,
  resetApp,
  serve,
  signedIn,
  stack,
  toast,
} from '@/services/testing';
import { handleForegroundMessage } from '@/services/push/messages';
import { store } from '@/store';
import { alertError } from '@/store/overlays';
import { setInLoginSession, setNotificationData } from '@/store/session';
import { LayerHost } from '@/ui/sheets/Layer';
import AddBankAccount from './bankAccounts/AddBankAccount';
import { checkBankAccount } from './bankAccounts/InformationBankModal';
import ManageBankAccount from './bankAccounts/ManageBankAccount';
import OverBook from './overbook/OverBook';
import { OverBookHistory } from './overbook/OverBookHistory';
import WithDraw from './withdrawal/WithDraw';
import { WithDrawHistory } from './withdrawal/WithDrawHistory';

jest.mock('@/platform/ipAddress', () => ({ getIpAddress: async () => '10.0.0.2' }));
jest.mock('@/platform/views/Pager', () => ({
  Pager: ({ pages }: { pages: unknown }) => pages,
}));
jest.useFakeTimers();

const refused = (errors: object): Answer => [400, { status: 0, errors }];

const COMMON: Record<string, Answer> = {
  '/v3/client-pin/status': done({}),
  '/v3/live-attributes/live-attributes': done([
    { id: 148, name: 'USD', curr_code: 'USD' },
    { id: 1, name: 'IDR', curr_code: 'IDR' },
  ]),
};

const open = async (
  route: RouteName,
  Screen: ComponentType,
  answers: Record<string, Answer | Promise<Answer>>,
) => {
  const calls = serve((path) => answers[path] ?? COMMON[path] ?? 'unreachable');
  resetApp();
  await signedIn();
  const Hosted = () => (
    <LayerHost>
      <Screen />
    </LayerHost>
  );
  renderRoute(route, { [route]: Hosted });
  await advanceTime(0);
  return (path: string) => calls.filter(({ address }) => address.includes(path));
};

const choose = async (field: string, value: number) => {
  await pressButton(new RegExp(`^${field}`));
  act(() => general().selectBottomSheet.stateCallback(value));
};
const type = (label: RegExp, text: string) => fireEvent.changeText(screen.getByLabelText(label), text);

describe('a withdrawal', () => {
  const VALIDATE = '/v3/request/withdrawal-request-validate';
  const account = { transaction_type_name: 'Micro', transaction_type_id: 2, tran_rate: 100, equity: 50 };
  const openForm = (validation: Answer | Promise<Answer> = refused({ message: { id: 'Ditolak' } })) =>
    open('WithDraw', WithDraw, {
      [VALIDATE]: validation,
      '/v3/withdrawal/list': done([]),
      '/v3/request/withdrawal-attributes': done({
        accountlist: [
          { ...account, live_id: 1, account: '701', currency: 'IDR', margin_free: 1 },
          { ...account, live_id: 2, account: '702', currency: 'USD', margin_free: 0.99 },
        ],
        rekeninglist: [
          {
            client_profile_bank_id: 11,
            to_bank_id: 5,
            to_bank_label: 'Dolar',
            to_bank_account_no: '111',
            to_bank_currency_id: 148,
            to_bank_currency_code: 'USD',
            to_bank_swift_code: 'SWIFT',
          },
          {
            client_profile_bank_id: 12,
            to_bank_label: 'Lama',
            to_bank_branch: 'Depok',
            to_bank_currency_code: null,
          },
        ],
      }),
    });

  it('sends the bank and currency that it shows, and nothing of earlier ones', async () => {
    const calls = await openForm();
    const send = async () => {
      await pressButton('Kirim', 1000);
      return calls(VALIDATE).at(-1)!.body;
    };
    await choose('Dari Akun', 1);
    await choose('Tarik Dana ke Bank', 11);
    type(/^Jumlah Dana/, '1.5');
    expect(await send()).toMatchObject({
      live_id: 1,
      to_bank_currency_id: 148,
      to_bank_swift_code: 'SWIFT',
      to_bank_branch: null,
      amount: '1.5',
    });

    await choose('Tarik Dana ke Bank', 12);
    expect(await send()).toMatchObject({
      to_bank_currency_id: null,
      to_bank_swift_code: null,
      to_bank_account_no: null,
      to_bank_branch: null,
    });
    await choose('Kurs Rekening Bank', 1);
    expect(screen.getByText('IDR 150.00')).toBeTruthy();
    expect(await send()).toMatchObject({
      withdraw_to_bank: 12,
      to_bank_currency_id: 1,
      to_bank_branch: 'Depok',
    });

    await choose('Dari Akun', 2);
    await choose('Dari Akun', 1);
    expect(await send()).toMatchObject({
      client_profile_bank_id: null,
      to_bank_currency_id: null,
      to_bank_branch: null,
    });
  });

  it('is not sent from an account without free margin', async () => {
    const calls = await openForm();
    await choose('Dari Akun', 2);
    await pressButton('Kirim');
    expect(general().alertBottomSheet.type).toBe('INSUFFICIENT_MONEY');
    expect(calls(VALIDATE)).toEqual([]);
  });

  it('takes no other amount while it is checked', async () => {
    await openForm(new Promise((resolve) => setTimeout(() => resolve([400, {}]), 100)));
    type(/^Jumlah Dana/, '100');
    await pressButton('Kirim');
    expect(screen.queryByLabelText(/^Jumlah Dana/)).toBeNull();
    await advanceTime(500);
    type(/^Jumlah Dana/, '10');
    expect(screen.getByDisplayValue('10')).toBeOnTheScreen();
  });

  it('reloads its history for every new token, and starts the form afresh', async () => {
    const calls = await openForm();
    await choose('Dari Akun', 1);
    for (const screenToken of ['a', 'b']) {
      act(() => navigate('WithDraw', { activeTabIndex: 1, screenToken }));
      await advanceTime(500);
      await advanceTime(0);
    }
    expect(calls('/v3/withdrawal/list')).toHaveLength(2);
    expect(calls('withdrawal-attributes')).toHaveLength(2);
    expect(screen.queryByText('Jumlah Dana Saat Ini')).toBeNull();
  });
});

test('two withdrawals that are cancelled in a row are both cancelled', async () => {
  const CANCEL = '/v3/request/withdrawal-cancel';
  const item = { status_label: 'Menunggu', amount: 5, is_allow_reject: true };
  const calls = await open('WithDraw', () => <WithDrawHistory controlIndex={1} />, {
    '/v3/withdrawal/list': done([
      { ...item, id: 1 },
      { ...item, id: 2 },
    ]),
    [CANCEL]: done(),
  });
  for (const button of screen.getAllByRole('button', { name: 'Batalkan' })) {
    fireEvent.press(button);
    await advanceTime(100);
  }
  expect(calls(CANCEL).map(({ body }) => body)).toEqual([{ request_id: 1 }, { request_id: 2 }]);
});

test('a withdrawal that is decided while its history is shown can no longer be cancelled there', async () => {
  const item = { id: 1, status_label: 'Menunggu', is_allow_reject: true };
  const answers: Record<string, Answer> = { '/v3/withdrawal/list': done([item]) };
  await open('WithDraw', () => <WithDrawHistory controlIndex={1} />, answers);
  act(() => void store.dispatch(setNotificationData({ data: { total_notification_unread: 1 } })));
  await advanceTime(0);
  expect(screen.getByRole('button', { name: 'Batalkan' })).toBeTruthy();

  answers['/v3/withdrawal/list'] = done([{ id: 1, status_label: 'Dana Terkirim' }]);
  act(() => handleForegroundMessage({ data: {} }));
  await advanceTime(0);
  expect(screen.getByText('Dana Terkirim')).toBeTruthy();
  expect(screen.queryByRole('button', { name: 'Batalkan' })).toBeNull();
});

test('an overbook of commissions is in rupiah, and a stop-out has its own sheet', async () => {
  const VALIDATE = '/v3/request/overbook-request-validate';
  const live = { live_id: 1, account_type: 'LIVE', currency: 'USD', equity: 5, tran_rate: 3 };
  const calls = await open('OverBook', OverBook, {
    [VALIDATE]: refused({ internal_code: 'STOP_OUT' }),
    '/v3/overbook/attributes': done({
      account_list_from: [
        live,
        { live_id: 9, account_type: 'EWALLET_REFERRAL', currency: 'IDR', equity: 9000 },
      ],
      account_list_to: [live, { ...live, live_id: 2, tran_rate: 0 }],
    }),
  });
  await choose('Ke Akun', 1);
  type(/^Jumlah Dana/, '100');
  await choose('Dari Akun', 9);
  expect(screen.getByLabelText(/^Jumlah Dana/).props.value).toBe('');
  type(/^Jumlah Dana/, '3,000');
  expect(screen.getByText('$1,000.00')).toBeTruthy();
  await choose('Ke Akun', 2);
  expect(screen.getByText('$0.00')).toBeTruthy();
  await pressButton('Kirim');
  expect(calls(VALIDATE)[0]!.body).toMatchObject({
    live_id_1: 9,
    live_id_2: 2,
    amount: '3000',
    currency_id: 1,
    ip_address_request: '10.0.0.2',
  });
  expect(general().alertBottomSheet).toMatchObject({
    type: 'STOPOUT_OVERBOOK',
    description: expect.stringMatching('beberapa saat'),
  });

  await advanceTime(500);
  await choose('Dari Akun', 1);
  expect(screen.getByLabelText(/^Jumlah Dana/).props.value).toBe('');
});

test('a history shows "-" for an account that the server leaves out, or whose type it writes so', async () => {
  const untyped = { account: '700201', transaction_type_name: '-', currency_code: 'USD' };
  await open('OverBook', () => <OverBookHistory controlIndex={1} />, {
    '/v3/request/overbook': done([{ request_no: 'OB1', amount: 5, from_account: untyped }]),
  });
  expect(screen.getByText('700201')).toBeTruthy();
  expect(screen.getAllByText('-')).toHaveLength(4);
});

describe('the bank accounts', () => {
  const bank = (
    id: number,
    bank_commission_status_id = 0,
    is_commission = Number(bank_commission_status_id > 0),
  ) => ({
    id,
    bank_name: 'Bank',
    bank_account_no: `00${id}`,
    bank_account_name: 'Siti',
    is_commission,
    bank_commission_status_id,
  });
  const SAVE = '/v3/profile/profile-bank-set-as-commission';
  const openList = (
    banks: object[],
    referral: Answer = done({ process_status: 'active' }),
    isAutomatic = false,
    deletion: Answer | Promise<Answer> = done(),
  ) =>
    open('manageBankAccount', ManageBankAccount, {
      '/v3/profile/profile-bank-list': done(banks),
      '/v3/referral/my-referral': referral,
      '/v3/data/get-data': done({ referral: { is_bank_commission_auto_approve: isAutomatic } }),
      '/v3/profile/profile-bank-disable': deletion,
      [SAVE]: done({}),
    });

  it.each([
    [bank(1, 2), 1, 'ALERTONEBANK'],
    [bank(1, 2), 2, 'ALERTREFERALBANK'],
    [bank(1, 1), 2, 'ALERTREFERALONPROSESS'],
    [bank(1, 2, 0), 2, 'DELETEBANK'],
  ])('deleting %j of %i is %s', (record, count, type) => expect(checkBankAccount(record, count)).toBe(type));

  it('are listed when the referral programme cannot be read', async () => {
    await openList([bank(1)], 'unreachable');
    expect(screen.getByText('(Bank) 001')).toBeTruthy();
  });

  it('a deletion without a reply shows the list anew, and leaves the question about another one open', async () => {
    let answer: (answer: Answer) => void;
    const deletion = new Promise<Answer>((resolve) => (answer = resolve));
    const calls = await openList([bank(1), bank(2), bank(3)], undefined, false, deletion);
    await pressButton('Hapus rekening Bank 001');
    await pressButton('Hapus');
    await pressButton('Batalkan');
    await pressButton('Hapus rekening Bank 002');
    answer!('unreachable');
    await advanceTime(0);
    expect(calls('profile-bank-list')).toHaveLength(2);
    expect(screen.getByRole('button', { name: 'Hapus' })).toBeEnabled();
  });

  it('a change of the commission account that waits for approval locks the choice', async () => {
    await openList([bank(1), bank(2, 2), bank(3, 1)]);
    expect(screen.getByRole('button', { name: /^No. Rekening Bank: Bank - 003/ })).toBeDisabled();
    expect(screen.queryByTestId('save_rekening_referral')).toBeNull();
  });

  it.each([true, false])(
    'another commission account is saved unasked only when approval is automatic: %s',
    async (isAutomatic) => {
      const calls = await openList([bank(1), bank(2, 2)], undefined, isAutomatic);
      expect(screen.getByTestId('save_rekening_referral')).toBeDisabled();
      await choose('No. Rekening Bank', 1);
      await pressButton('Simpan Rekening Referral');
      expect(calls(`${SAVE}?id=1`)).toHaveLength(Number(isAutomatic));
      expect(getCurrentRoute()?.name).toBe(isAutomatic ? 'SuksesUbahReferral' : 'manageBankAccount');
      expect(general().alertBottomSheet.visible).toBe(!isAutomatic);
    },
  );

  it('show the commission account that the server has when the reply to its change is lost', async () => {
    let lose = () => {};
    const answers: Record<string, Answer | Promise<Answer>> = {
      [SAVE]: new Promise((resolve) => (lose = () => resolve('unreachable'))),
      '/v3/profile/profile-bank-list': done([bank(1), bank(2, 2)]),
      '/v3/referral/my-referral': done({ process_status: 'active' }),
      '/v3/data/get-data': done({ referral: { is_bank_commission_auto_approve: true } }),
    };
    await open('manageBankAccount', ManageBankAccount, answers);
    await choose('No. Rekening Bank', 1);
    answers['/v3/profile/profile-bank-list'] = done([bank(1, 1), bank(2, 2)]);
    await pressButton('Simpan Rekening Referral');
    // An unrelated alert, which must stay open.
    act(() => alertError('Order ditolak'));
    lose();
    await advanceTime(0);
    expect(general().alertBottomSheet.description).toBe('Order ditolak');
    expect(screen.getByText('Diproses - Menunggu Approval')).toBeTruthy();
  });
});

describe('adding a bank account', () => {
  const CREATE = '/v3/request/bank-account-request-create';
  const named = done([1, 2].map((id) => ({ id, name: `Nama ${id}` })));
  const openForm = (answer = refused({ type: 'BANK_ACCOUNT_DUPLICATED', message: 'Sudah ada' })) =>
    open('addBankAccount', AddBankAccount, {
      '/v3/live/bankaccounttype/attributes': named,
      '/v3/live/bank/attributes': named,
      [CREATE]: answer,
    });
  const shownCurrency = () => screen.getByRole('button', { name: /^Kurs/ });

  it('sends the filtered texts and the currency shown, once', async () => {
    const calls = await openForm();
    await choose('Tipe Rekening', 1);
    type(/^Cabang/, 'K.C.-Sudirman_2 (é)');
    type(/^No. Rekening/, '12-34 5');
    type(/^Nama Pemilik/, 'H. Budi 2');
    expect(shownCurrency()).toHaveTextContent('IDR');
    await pressButton('Kirim', 5000);
    expect(calls(CREATE).map(({ body }) => body)).toEqual([
      {
        bank_account_type_id: 1,
        bank_currency_id: 1,
        created_via: 'API-QIVA-MOBILE',
        bank_branch: 'KCSudirman_2 ()',
        bank_account_no: '12345',
        bank_account_name: 'H Budi ',
      },
    ]);
    expect(general().alertBottomSheet).toMatchObject({ type: 'DUPLICATE_BANK', description: 'Sudah ada' });
  });

  it.each([
    ['otp_verification', 'addBankAccount', /belum terdaftar/],
    [undefined, 'Dashboard', /Telah Didaftarkan/],
  ])('tells under another page whether it still needs a code (%s)', async (verify_mode, below, text) => {
    await openForm(done({ verify_mode }));
    store.dispatch(setInLoginSession(true));
    fireEvent.press(screen.getByRole('button', { name: 'Kirim' }));
    act(() => navigate('Notification'));
    await advanceTime(100);
    expect(toast()).toMatch(text);
    expect(stack()).toEqual([below, 'Notification']);
  });

  it('another account type brings back rupiah, unless a currency is chosen first', async () => {
    const calls = await openForm();
    await choose('Tipe Rekening', 1);
    await choose('Kurs', 148);
    await choose('Tipe Rekening', 2);
    await choose('Kurs', 148);
    await advanceTime(2000);
    await pressButton('Kirim');
    expect(general().alertBottomSheet.description).toBe('Bank State Branch Tidak Boleh Kosong');
    expect(calls(CREATE)).toEqual([]);
    await choose('Tipe Rekening', 1);
    await advanceTime(1500);
    expect(shownCurrency()).toHaveTextContent('IDR');
  });
});
