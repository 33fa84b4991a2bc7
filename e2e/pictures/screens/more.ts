import type { Page } from '@playwright/test';
import type { Control } from '../../control';
import type { Screen } from '../screen';
import { pressing } from '../steps';

const live = (page: Screen['page'], rest: Partial<Screen> = {}): Screen => ({
  page,
  client: 'live',
  ...rest,
});
const scrollTo = (text: string) => (page: Page) => page.getByText(text).last().scrollIntoViewIfNeeded();
const form = (editType: string, rest: Partial<Screen> = {}) =>
  live('EditProfileForm', { params: { editType }, state: editType, ...rest });

const longValues = (control: Control) =>
  control('PATCH users/live@qiva.test', {
    user: { mt4_account_name: 'Raden Mas Bambang Adiwijaya Kusumaningrat' },
    accounts: { 700201: { balance: 9_876_543.21 }, 700202: { status: 'process' } },
  });

const products = ['AUDUSD', 'EURUSD', 'GBPUSD', 'USDJPY', 'Gold'].map((name, index) => ({
  name,
  value: name,
  active: index % 2,
}));

/** The More tab and what lies behind it. */
export const screens: Screen[] = [
  live('More'),
  live('More', { state: 'long values', prepare: longValues }),
  { page: 'More', client: 'demo', state: 'loading', silent: /my-point/ },
  live('More', { state: 'menus', steps: scrollTo('Ubah Password') }),
  live('More', { state: 'end', steps: scrollTo('App Version') }),
  live('settings'),
  live('settings', { state: 'activity log', steps: pressing('Download') }),
  live('EditProfile'),
  live('EditProfile', { state: 'purpose', steps: pressing('Tujuan Investasi') }),
  ...['personal', 'job', 'emergency', 'purpose'].map((editType) => form(editType)),
  form('personal', { state: 'new phone', steps: pressing('Ubah Nomor Handphone') }),
  live('verifyChangeEmailSuccess', { params: { otpMode: 'phone', step: 'firstStep' } }),
  live('verifyChangeEmailSuccess', {
    params: { step: 'lastStep', request_id: 1 },
    state: 'done',
    prepare: (control) =>
      control('POST replies', { path: 'submit-last-step', status: 200, body: { status: 1 } }),
  }),
  live('TiketHome'),
  { page: 'TiketHome', client: 'demo', state: 'empty' },
  live('TiketHome', { state: 'filter', steps: pressing('Filter') }),
  live('DetailTiket', { params: { id: 7 } }),
  live('CreateTicket'),
  live('ReplyTicket', { params: { id: 7 } }),
  live('reviewTiket', { params: { tiketId: 1 }, steps: (page) => page.getByLabel('4 bintang').click() }),
  live('ReviewScreen', { steps: (page) => page.getByLabel('2 bintang').click() }),
  live('Help', { params: { link: '' } }),
  live('SocialMedia'),
  live('Filter', {
    params: {
      title: 'Trading Signal QIVA',
      multipleSelect: true,
      useSelectAll: true,
      flexDirection: 'row',
      listData: [{ title: 'Forex & Komoditi', data: products }],
    },
  }),
];
