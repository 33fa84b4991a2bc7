import type { Page } from '@playwright/test';
import { pressOnWalletPage } from '../../find';
import type { Screen } from '../screen';

/** A button's name, a test id (recognised by its "_"), or a function for anything else. */
type Step = string | ((page: Page) => Promise<unknown>);

const shown = (name: Screen['page'], params: object, state: string, ...steps: Step[]): Screen => ({
  page: name,
  params,
  state,
  client: 'live',
  steps: async (page) => {
    for (const step of steps) {
      if (typeof step !== 'string') await step(page);
      else if (step.includes('_')) await page.getByTestId(step).click();
      else await page.getByRole('button', { name: step, exact: true }).last().click();
    }
  },
});
const deposit = (state: string, ...steps: Step[]) => shown('DepositScreen', {}, state, ...steps);
const wallets = (state: string, ...steps: Step[]) => shown('EWallet', { liveId: 4201 }, state, ...steps);

const text = (content: string | RegExp) => (page: Page) => page.getByText(content).last().click();
const amount = (typed: string) => (page: Page) => page.getByTestId('input_jumlah_deposit').fill(typed);
const provider = (name: string) => (page: Page) => pressOnWalletPage(page, name);
const pay = ['btn_OVO', amount('1625000'), 'Kirim'];

export const screens: Screen[] = [
  shown('DepositScreen', { initialAccount: { account: '700202' } }, 'methods'),
  { ...deposit('failed'), lost: /deposit\/attributes/ },
  deposit('history', text('Riwayat Deposit')),
  { ...deposit('no history', text('Riwayat Deposit')), empty: /deposit\/list/ },
  deposit('guide', 'Cara Deposit', text(/^Manual$/)),
  shown('DepositForm', {}, 'alone'),
  shown('depositHistory', {}, 'alone'),
  shown(
    'DepositDetail',
    {
      itemRoute: [
        {
          label: 'ATM',
          description_id:
            '<ol><li>Pilih menu <b>Transfer</b>.</li><li>Masukkan nomor Virtual Account.</li></ol>',
        },
      ],
    },
    'open',
    'ATM',
  ),
  deposit('banks', 'btn_Virtual_account_enable'),
  deposit('virtual account', 'btn_Virtual_account_enable', 'bank_Lainnya', 'Mobile Banking'),
  deposit(
    'transfer',
    'btn_ManualTransfer',
    text('-Pilih Rekening Anda-'),
    text(/Nusantara/),
    amount('8125000'),
  ),
  shown('manualDeposit', { idTransaction: 9024 }, 'reminder'),
  shown('manualDeposit', { idTransaction: 9024 }, 'waiting', 'MENGERTI'),
  wallets('list'),
  wallets('unlink', 'Hapus Akun'),
  wallets('linking', 'btn_DANA'),
  wallets('linked', 'btn_DANA', 'Hubungkan', provider('Izinkan'), text('Detail Akun')),
  wallets('form', 'btn_OVO', amount('9000000')),
  wallets('checkout', ...pay, (page) => page.frameLocator('iframe').getByText('Tolak').waitFor()),
  wallets('paid', ...pay, provider('Bayar'), text('Deposit Anda Berhasil')),
  wallets('declined', ...pay, provider('Tolak'), text(/belum berhasil/)),
];
