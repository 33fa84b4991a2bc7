import { LOGINS } from '../../../broker/fixtures/logins';
import type { Control } from '../../control';
import { press } from '../../find';
import type { Screen } from '../screen';

const manyAccounts = (control: Control) =>
  control(`PATCH users/${LOGINS.live.email}`, {
    accounts: {
      700201: { isHighLeverage: true, isFreeSwap: true, balance: 1_234_567.89 },
      700203: { status: 'deposit_now' },
      700204: { status: 'inactive', platform: 'MT5' },
      700205: { status: 'suspended' },
    },
  });

/** The account list, and what its buttons lead to. */
const list = (state: string, ...buttons: string[]): Screen => ({
  page: 'MyAccount',
  state,
  client: 'live',
  steps: async (page) => {
    for (const button of buttons) await press(page, button);
  },
});
const menu = (state: string, ...buttons: string[]) => list(state, 'Menu akun 700201', ...buttons);
const ppaDue = (control: Control) =>
  control(`PATCH users/${LOGINS.live.email}`, { user: { regenerate_document_ppa: true } });

export const screens: Screen[] = [
  { ...list('list'), prepare: manyAccounts },
  { ...list('loading'), silent: /live\/list|v3\/demo/ },
  { ...list('failed'), lost: /live\/list|v3\/demo/ },
  menu('menu'),
  menu('free swap', 'Aktifkan Free Swap'),
  menu('free swap done', 'Aktifkan Free Swap', 'Aktifkan'),
  menu('investor password', 'Password Investor'),
  menu('password', 'Ubah Password MT4'),
  menu('data', 'Data Akun', 'Data Pekerjaan'),
  menu('documents', 'Dokumen Persetujuan'),
  menu('leverage', 'High Leverage'),
  menu('leverage agreement', 'High Leverage', 'Aktifkan Sekarang'),
  { ...menu('leverage off', 'High Leverage', 'Nonaktifkan'), prepare: manyAccounts },
  {
    page: 'Home',
    state: 'AccountSwitcher',
    client: 'live',
    prepare: manyAccounts,
    steps: (page) => page.getByRole('button', { name: 'Ganti akun' }).click(),
  },
  {
    page: 'AccountSelection',
    client: 'live',
    prepare: manyAccounts,
    steps: (page) => page.getByRole('radio', { name: '700201' }).click(),
  },
  {
    page: 'MyAccount',
    state: 'ppa',
    client: 'live',
    steps: async (page, control) => {
      await ppaDue(control);
      await page.evaluate('openPage("AccountSelection")');
      await page.getByText('Lihat Persetujuan').waitFor();
    },
  },
  { page: 'ppaAgreement', client: 'live' },
  { page: 'Rebate', client: 'live' },
  { page: 'TopupDemo', client: 'demo', steps: (page) => page.getByRole('radio').nth(1).click() },
  { page: 'TopupDemo', state: 'loading', client: 'demo', silent: /top-up/ },
  { page: 'ReactiveDemo', client: 'demo' },
  { page: 'AfterReactiveAccount', client: 'demo' },
  { page: 'NimboVps', client: 'demo' },
];
