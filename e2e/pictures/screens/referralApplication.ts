import type { Page } from '@playwright/test';
import { fillReferralForm } from '../../referral';
import type { Screen } from '../screen';

const live = (page: Screen['page'], rest: Partial<Screen> = {}): Screen => ({
  page,
  client: 'live',
  ...rest,
});
const status = (type: string, reason?: string) =>
  live('ReferralStatus', { state: type, params: { type, reason } });
const flipConsent = (page: Page) => page.getByRole('switch', { name: 'Tampilkan Data ke Referral' }).click();

/** Becoming a referral partner, and a referred client's consent. */
export const screens: Screen[] = [
  live('ProgramReferral'),
  live('newReferralDashboard'),
  live('RegisterReferral'),
  live('RegisterReferral', {
    state: 'documents',
    steps: (page) => page.getByTestId('inp_alias_link').scrollIntoViewIfNeeded(),
  }),
  live('RegisterReferral', { state: 'NPWP guide', steps: (page) => page.getByTestId('Foto NPWP').click() }),
  live('RegisterReferral', {
    state: 'agreement',
    steps: async (page) => {
      await fillReferralForm(page);
      await page.getByText('1 of 4').waitFor();
    },
  }),
  live('ReferralAgreement', { params: { data: {} } }),
  status('process'),
  status('reject', 'usia Anda belum mencapai 18 tahun.'),
  status('suspend'),
  live('SuksesUbahReferral', { params: { pageName: 'Referral' } }),
  live('referralDocuments', {
    params: { documents: ['file_upload_identity', 'file_upload_npwp'], data: {}, attributesData: { id: 1 } },
  }),
  live('settings', { state: 'referral consent on', steps: flipConsent }),
  live('settings', {
    state: 'referral consent off',
    steps: async (page) => {
      await flipConsent(page);
      await page.getByRole('button', { name: 'Kirim' }).click();
      await page.getByRole('switch', { name: 'Tampilkan Data ke Referral', checked: true }).click();
      await page.getByText('Apakah Anda Yakin?').waitFor();
    },
  }),
];
