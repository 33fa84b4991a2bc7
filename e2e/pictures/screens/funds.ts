import type { Page } from '@playwright/test';
import { LOGINS } from '../../../broker/fixtures/logins';
import { choose, fillOverbook, fillWithdrawal, sendWithPin } from '../../funds';
import type { Screen } from '../screen';

const press = (page: Page, name: string) => page.getByRole('button', { name }).first().click();
const showHistory = (page: Page) => page.getByRole('tab', { name: 'Riwayat' }).click();

const withdrawal = { page: 'WithDraw', client: 'live' } as const;
const overbook = { page: 'OverBook', client: 'partner' } as const;
const banks = { page: 'manageBankAccount', client: 'partner' } as const;

export const screens: Screen[] = [
  { ...withdrawal, state: 'dollars', steps: (page) => choose(page, 'Dari Akun', '700201') },
  {
    ...withdrawal,
    state: 'rupiah',
    steps: async (page) => {
      await fillWithdrawal(page, '700202', 'Bank Nusantara', '49999.5');
      await page.getByLabel('Keterangan').focus();
    },
  },
  {
    ...withdrawal,
    state: 'history',
    steps: async (page) => {
      await fillWithdrawal(page, '700201', 'Bank Merdeka', '12500');
      await sendWithPin(page, LOGINS.live.pin);
      await page.getByRole('button', { name: 'Batalkan' }).waitFor();
    },
  },
  { ...withdrawal, state: 'history empty', empty: /withdrawal\/list/, steps: showHistory },
  { ...withdrawal, state: 'history loading', silent: /withdrawal\/list/, steps: showHistory },
  { ...withdrawal, state: 'failed', lost: /withdrawal-attributes/ },
  { ...overbook, steps: (page) => fillOverbook(page, 'E-Wallet Referral', '700301', '12500000') },
  { ...overbook, state: 'history', steps: showHistory },
  banks,
  { ...banks, state: 'delete', steps: (page) => press(page, 'Hapus rekening Bank Merdeka') },
  {
    ...banks,
    state: 'referral',
    steps: (page) => page.getByText('Status Rekening').scrollIntoViewIfNeeded(),
  },
  {
    ...banks,
    state: 'referral confirmation',
    steps: async (page) => {
      await choose(page, 'No. Rekening Bank', 'Bank Merdeka');
      await press(page, 'Simpan Rekening Referral');
      await page.getByRole('button', { name: 'Setuju' }).waitFor();
    },
  },
  { ...banks, state: 'empty', empty: /profile-bank-list/ },
  { page: 'addBankAccount', client: 'live', steps: (page) => choose(page, 'Tipe Rekening', 'Giro') },
  { page: 'OtpAddBankAccount', client: 'demo', params: { phone: '6281234567890' } },
  { page: 'SuccessAddBankAccount', client: 'demo' },
  { page: 'RiwayatBank', client: 'live' },
  { page: 'RiwayatBank', client: 'demo', state: 'empty' },
];
