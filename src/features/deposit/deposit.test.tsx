import { act, fireEvent, screen } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { CLIENT_PATH } from '@/config/settings';
import { WebFrame } from '@/platform/views/WebFrame';
import { getCurrentRoute, navigate, pop, type RouteName } from '@/services/navigation';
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
import { store } from '@/store';
import { setDepositTab } from '@/store/general';
import { LayerHost } from '@/ui/sheets/Layer';
import DepositCreate from './DepositCreate';
import DepositScreen from './DepositScreen';
import { chargeFigures } from './ewallet/charge';
import EWallet from './ewallet/EWallet';
import EWalletTopUp from './ewallet/EWalletTopUp';
import EWalletWebView from './ewallet/EWalletWebView';
import SuccessTopUpEWallet from './ewallet/SuccessTopUpEWallet';
import DepositCreateManual from './manual/DepositCreateManual';
import DepositManual from './manual/DepositManual';
import DepositVA from './virtualAccount/DepositVA';

jest.mock('@/platform/input/clipboard', () => ({ copyText: async () => true }));
jest.mock('@/ui/page/useHeader', () => ({
  useHeader: (options: object) => Object.assign(mockHeader, options),
}));
jest.useFakeTimers();

const mockHeader: { backFunction?: () => void; backShow?: boolean } = {};
const refreshHistory = jest.fn();

/** Opens a page over the dashboard. Each path gives its answers in order, then repeats the last. */
const open = async (
  route: RouteName,
  Screen: ComponentType,
  params: object,
  answers: Record<string, Answer[]> = {},
) => {
  const calls = serve((path) => {
    const queue = answers[path.split('/').at(-1)!] ?? ['unreachable'];
    return queue.length > 1 ? queue.shift()! : queue[0]!;
  });
  resetApp();
  await signedIn();
  store.dispatch(setDepositTab(refreshHistory.mockClear()));
  const Hosted = () => (
    <LayerHost>
      <Screen />
    </LayerHost>
  );
  renderRoute('Dashboard', { [route]: Hosted });
  act(() => navigate(route, params as never));
  await advanceTime(0);
  return (path: string) => calls.filter(({ address }) => address.includes(path));
};

const press = async (...names: string[]) => {
  for (const name of names) await pressButton(name);
};

test('the deposit screen preselects the account, and loads both tabs anew for a new token', async () => {
  const accountlist = [1, 2].map((id) => ({ live_id: id, account: `70${id}`, is_ewallet_allowed: id === 1 }));
  const sent = await open(
    'DepositScreen',
    DepositScreen,
    { initialAccount: { account: 702 } },
    {
      attributes: [done({ accountlist, typedeposit: [{ code: 'e-wallet', name: 'E-Wallet' }] })],
      list: [done([])],
    },
  );
  const loads = () => [sent('deposit/attributes').length, sent('deposit/list').length];
  expect(screen.getByTestId('btn_e-wallet_disabled')).toBeDisabled();
  expect(loads()).toEqual([1, 0]);
  act(() => general().depositSetToOne?.());
  await advanceTime(0);
  expect(loads()).toEqual([1, 1]);

  fireEvent.press(screen.getByRole('button', { name: /^Pilih Akun Live Anda/ }));
  act(() => general().selectBottomSheet.stateCallback(1));
  expect(screen.getByTestId('btn_e-wallet_enable')).toBeEnabled();

  act(() => navigate('DepositScreen', { activeTabIndex: 2, pageToken: 'new' }));
  await advanceTime(499);
  expect(loads()).toEqual([2, 1]);
  await advanceTime(1);
  await advanceTime(0);
  expect(loads()).toEqual([2, 2]);
});

test('the tour waits for the accounts that it points at', async () => {
  await open('DepositScreen', DepositScreen, {}, { attributes: ['unreachable', done({ accountlist: [] })] });
  expect(general().tutorial.visible).toBe(false);
  await press('Coba Lagi');
  await advanceTime(0);
  expect(general().tutorial).toMatchObject({ visible: true, activeTutorial: 'DEPOSIT_TOUR' });
});

test('the tour of the form waits until the user comes to it from the history', async () => {
  await open(
    'DepositScreen',
    DepositScreen,
    { activeTabIndex: 1 },
    { attributes: [done({ accountlist: [] })], list: [done([])] },
  );
  await advanceTime(1000);
  expect(general().tutorial.visible).toBe(false);
  fireEvent.press(screen.getByRole('tab', { name: 'Deposit Baru' }));
  await advanceTime(0);
  expect(general().tutorial.visible).toBe(true);
});

test('the form as a page of its own, without the tabs that the tour points at, opens none', async () => {
  await open('DepositForm', DepositCreate, {}, { attributes: [done({ accountlist: [] })] });
  expect(screen.getByText('Pilih Metode Deposit')).toBeTruthy();
  expect(general().tutorial.visible).toBe(false);
});

test('a deposit to an account that takes none preselects the first that does', async () => {
  const accountlist = [{ live_id: 1, account: '701' }];
  await open(
    'DepositScreen',
    DepositScreen,
    { initialAccount: { account: 702 } },
    { attributes: [done({ accountlist, typedeposit: [{ code: 'bank', name: 'Transfer Manual' }] })] },
  );
  fireEvent.press(screen.getByTestId('btn_ManualTransfer'));
  expect(getCurrentRoute()).toMatchObject({ name: 'CreateDepositManual', params: { liveId: 1 } });
});

test.each([
  ['', 0, ''],
  ['1', 0, 'Saldo tidak mencukupi'],
  ['99.99', 5000, 'minimum deposit OVO 100'],
  ['100', 5000, ''],
  ['100', 102, 'Saldo tidak cukup'],
  ['4900', 5000, ''],
  ['4900.01', 9000, 'maksimum deposit OVO per transaksi 4,900'],
])('a charge of %p from a balance of %p: %p', (amount, balance, text) => {
  const info = { account_rate: 500, fee_percentage: 0.98, minimum_amount: 100, maximum_amount: 4900 };
  const { error, canSend } = chargeFigures(amount, info, { name: 'OVO', balance });
  expect(error).toContain(text);
  expect(canSend).toBe(!!amount && !text);
});

describe("the provider's page", () => {
  const params = {
    authUrl: 'https://wallet.test/pay',
    verifyType: 'deposit',
    reference_no: 'R1',
    bankName: 'OVO',
  };
  const result = `${CLIENT_PATH}/re?d=ewallet_payment_result&s=1&r=R%201`;

  it("ends only at the web site's result address", async () => {
    await open('eWalletWebview', EWalletWebView, params);
    const { onNavigate } = screen.UNSAFE_getByType(WebFrame).props;
    for (const address of [`https://wallet.test/?back=${result}`, result.replace('payment', 'link')])
      act(() => onNavigate(address));
    expect(getCurrentRoute()?.name).toBe('eWalletWebview');
    act(() => onNavigate(result));
    expect(getCurrentRoute()).toMatchObject({
      name: 'SuccessTopUpEWallet',
      params: { isSuccess: '1', referenceId: 'R 1' },
    });
  });

  it.each<Answer>(['unreachable', 'silent'])(
    'leads to the history when its one cancel notice is %s',
    async (answer) => {
      const sent = await open('eWalletWebview', EWalletWebView, params, {
        'charge-cancel-notification': [answer],
      });
      mockHeader.backFunction?.();
      mockHeader.backFunction?.();
      await advanceTime(5000);
      expect(sent('charge-cancel')).toHaveLength(1);
      expect(stack()).toEqual(['Dashboard', 'DepositScreen']);
    },
  );

  it('tells that a payment could no longer be cancelled', async () => {
    await open('eWalletWebview', EWalletWebView, params, {
      'charge-cancel-notification': [[400, { errors: { message: { id: 'Sudah dibayar' } } }]],
    });
    mockHeader.backFunction?.();
    await advanceTime(0);
    expect(toast()).toBe('Sudah dibayar');
    expect(stack()).toEqual(['Dashboard', 'DepositScreen']);
  });
});

/** Sends a charge, and doesn't wait for the answer. */
const sendCharge = async (answer: Answer) => {
  const eWallet = { bank_name: 'Dana', linked_ewallets: [{ balance: 900, ewallet_bank_id: 5 }] };
  const sent = await open(
    'EWalletTopUp',
    EWalletTopUp,
    { eWallet, liveId: 1 },
    {
      'charge-attributes': [done({ fee_percentage: 1, minimum_amount: 1, maximum_amount: 900 })],
      'charge-submit': [answer],
    },
  );
  fireEvent.changeText(screen.getByTestId('input_jumlah_deposit'), '500');
  fireEvent.press(screen.getByTestId('btn_submit'));
  return sent;
};

test.each([
  [false, 'Permintaan deposit berhasil', 0],
  [true, 'Maaf deposit Anda belum berhasil', 1],
])(
  'a charge whose form was left is reported (checkout page: %p)',
  async (is_need_authorization, text, cancels) => {
    const sent = await sendCharge(done({ reference_no: 'R1', is_need_authorization }));
    act(() => pop());
    await advanceTime(0);
    expect(toast()).toBe(text);
    expect(sent('charge-cancel')).toHaveLength(cancels);
    expect(refreshHistory).toHaveBeenCalledTimes(1);
    expect(getCurrentRoute()?.name).toBe('Dashboard');
  },
);

test.each<[Answer, boolean]>([
  ['unreachable', false],
  ['unreachable', true],
  [done({}), false],
])('after %j nobody gets back to a charge (another page in front: %p)', async (answer, isCovered) => {
  await sendCharge(answer);
  if (isCovered) act(() => navigate('Notification'));
  await advanceTime(0);
  expect(general().networkBottomSheet).toMatchObject({ visible: true, screen: 'ManualDeposit' });
  expect(stack()).toEqual(['Dashboard', isCovered ? 'Notification' : 'DepositScreen']);
});

test('a result that cannot be read is no success, and can be left', async () => {
  await open('SuccessTopUpEWallet', SuccessTopUpEWallet, { isSuccess: '1', referenceId: 'R1' });
  expect(screen.queryByText('Deposit Anda Berhasil')).toBeNull();
  await press('Lihat Riwayat');
  expect(getCurrentRoute()?.name).toBe('DepositScreen');
});

const LINKED = done([
  {
    bank_id: 128,
    bank_name: 'OVO',
    linked_ewallets: [{ balance: 0, phone_number: '0812', ewallet_bank_id: 5 }],
  },
]);
const UNLINKED = done([{ bank_id: 128, bank_name: 'OVO', linked_ewallets: [] }]);

test.each<[string, Answer, Answer, string | undefined]>([
  ['done, though the reload fails', done({ message: { id: 'Dihapus' } }), 'unreachable', 'Dihapus'],
  ['done, as the list tells', 'unreachable', UNLINKED, 'E-Wallet berhasil dihapus'],
  ['unknown', 'unreachable', 'unreachable', undefined],
  ['not done, as the list tells', 'unreachable', LINKED, undefined],
  ['refused', [400, {}], LINKED, 'Menghapus e-wallet gagal'],
])('an unlink is reported as %s', async (_name, answer, reload, text) => {
  await open('EWallet', EWallet, { liveId: 1 }, { list: [LINKED, reload], 'unlinked-submit': [answer] });
  await press('Hapus Akun', 'Ya');
  expect(toast() || undefined).toBe(text);
  expect(general().networkBottomSheet.visible).toBe(!text);
});

test('a link to another account lists the e-wallets for that one', async () => {
  const sent = await open('EWallet', EWallet, { liveId: 1 }, { list: [done([])] });
  await act(async () => navigate('EWallet', { liveId: 2 }));
  expect(sent('live_id=2')).toHaveLength(1);
});

test('a missing virtual account number is not copied', async () => {
  // A bank's id can be 0.
  await open('DepositVA', DepositVA, { bankId: 0, liveId: 1 }, { 'store-va': [done(null)] });
  await press('Salin Nomor Virtual Account');
  expect(toast()).toBeFalsy();
});

describe('a manual request', () => {
  const fill = async (transactionId: number, bank_currency_code: string, answer: Answer) => {
    const sent = await open(
      'CreateDepositManual',
      DepositCreateManual,
      { liveId: 1, liveAccountField: 1, transactionId, currencyFrom: 'USD', tranRate: 10_000 },
      {
        'profile-bank-list': [done([{ id: 9, bank_name: 'Bank', bank_account_no: '1', bank_currency_code }])],
        attributes: [done({ accountlist: [] })],
        store: [answer],
      },
    );
    fireEvent.changeText(screen.getByTestId('input_jumlah_deposit'), '1,000.5');
    return () => sent('deposit/store').map(({ body }) => body);
  };

  it.each([
    [1, 'IDR', 'USD', 1],
    [7, 'IDR', 'IDR', 1],
    [12, '', 'USD', 148],
  ])('of the type %p from a bank in %p shows %s and sends %p', async (type, bank, shown, currency_id) => {
    const bodies = await fill(type, bank, done({ data: { id: 4 } }));
    expect(!!screen.queryByTestId('value_convertion')).toBe(shown === 'IDR');
    await press('Kirim');
    expect(bodies()).toMatchObject([{ amount: '1000.5', from_bank_profile_id: 9, currency_id }]);
    expect(getCurrentRoute()).toMatchObject({ name: 'manualDeposit', params: { idTransaction: 4 } });
  });

  it('is emptied when its currency changes', async () => {
    await fill(12, '', 'unreachable');
    fireEvent.press(screen.getByRole('button', { name: /^Kurs Rekening Bank/ }));
    act(() => general().selectBottomSheet.stateCallback(1));
    expect(screen.getByTestId('value_convertion')).toHaveTextContent('$ 0.00');
    expect(screen.getByTestId('input_jumlah_deposit').props.value).toBe('');
  });

  it.each<[Answer]>([['unreachable'], [done({})]])('leads to the history after %j', async (answer) => {
    await fill(1, 'USD', answer);
    await press('Kirim');
    expect(general().networkBottomSheet).toMatchObject({ visible: true, screen: 'ManualDeposit' });
    expect(stack()).toEqual(['Dashboard', 'DepositScreen']);
    expect(getCurrentRoute()?.params).toMatchObject({ activeTabIndex: 1 });
  });
});

test('a proof of a refused type is sent once more; after that the text shows and the page can be left', async () => {
  const message = { en: 'Invalid Attachment Type', id: 'Jenis file salah' };
  const meta = { allowed_file_upload_extension: ['.jpg'], file_upload_mime_type: 'image/jpeg' };
  const append = jest.spyOn(FormData.prototype, 'append');
  await open(
    'manualDeposit',
    DepositManual,
    { idTransaction: 4, isPreviousPageManual: true },
    {
      'deposit-request-view': [done({ status_id: '1', status_label: 'Menunggu', is_allow_upload: 1 })],
      'upload-bukti-transfer': [[400, { errors: [{ message, meta }] }]],
    },
  );
  await press('MENGERTI', 'Upload');
  act(() =>
    general().imageSourceModal.callback({ uri: 'file:///a', type: 'image/heic', name: 'bukti.1.heic' }),
  );
  expect(mockHeader.backShow).toBe(false);
  await press('Selesai');
  const names = append.mock.calls
    .filter(([key]) => key === 'attachment')
    .map(([, file]) => (file as File).name);
  expect(names).toEqual(['bukti.1.heic', 'bukti.1.jpg']);
  expect(general().alertBottomSheet.description).toBe('Jenis file salah');
  expect(mockHeader.backShow).toBe(true);
  act(() => mockHeader.backFunction?.());
  expect(getCurrentRoute()?.name).toBe('DepositScreen');
});
