import type { Page } from '@playwright/test';
import type { Screen } from '../screen';

const inbox = (state: string, rest: Partial<Screen> = {}): Screen => ({
  page: 'Notification',
  client: 'live',
  state,
  ...rest,
});

const showTransactions = (page: Page) => page.getByRole('tab', { name: 'Transaksi' }).click();
const read = (name: string) => async (page: Page) => {
  await page.getByRole('button', { name }).click();
  await page.getByRole('link').last().waitFor();
};

const allowPushes = async (page: Page) => {
  await page.evaluate(() => Object.defineProperty(Notification, 'permission', { value: 'granted' }));
  await page.getByRole('button', { name: 'Aktifkan Sekarang' }).click();
  await page.getByRole('button', { name: /\d+ Produk/ }).waitFor();
};

export const screens: Screen[] = [
  inbox('transactions', { steps: showTransactions }),
  inbox('loading', { client: 'demo', silent: /notifications\/lists/ }),
  inbox('empty', { client: 'demo', steps: showTransactions }),
  inbox('message', { client: 'demo', steps: read('Siap untuk Trading') }),
  inbox('withdrawal', { steps: (page) => showTransactions(page).then(() => read('Penarikan')(page)) }),
  { page: 'pushNotifscreen', client: 'demo' },
  { page: 'pushNotifscreen', client: 'demo', state: 'allowed', steps: allowPushes },
  {
    page: 'pushNotifscreen',
    client: 'demo',
    state: 'switch off',
    steps: (page) => allowPushes(page).then(() => page.getByRole('switch').click()),
  },
  { page: 'SettingPushNotif', client: 'demo' },
];
