import type { Page } from '@playwright/test';
import { press } from '../../find';
import type { Screen } from '../screen';

const fill = (page: Page, id: string, text: string) => page.getByTestId(`inp_${id}`).fill(text);

const fillRegistration = async (page: Page) => {
  await fill(page, 'name', 'Ayu Lestari');
  await fill(page, 'email', 'ayu@qiva.test');
  await fill(page, 'password', 'Rahasia#99');
  await fill(page, 'confirm_password', 'Rahasia#99');
  await fill(page, 'phone', '081399997890');
  await page.getByRole('checkbox').check();
};

/** Sends the registration, then takes `steps` to the page in the picture. */
const signUp = (state: string, steps?: Screen['steps']): Screen => ({
  page: 'Register',
  state,
  steps: async (page, control) => {
    await fillRegistration(page);
    await press(page, 'Buka Akun QIVA');
    await page.getByText('Pilih salah satu metode').waitFor();
    await steps?.(page, control);
  },
});

const typeCode = (code: string) => async (page: Page) => {
  await press(page, 'Verifikasi via WhatsApp');
  await page.getByTestId('digit_0').fill(code);
  if (!code) return;
  await press(page, 'Verifikasi');
  await page.getByText('Selesai').waitFor();
};

const terms: Screen = { page: 'staticPage', params: { slug: 'terms-condition' } };
const changePassword: Screen = { page: 'ChangePassword', client: 'demo' };
const byPhone: Screen = { page: 'NewOtp', client: 'demo', params: { otpMode: 'firstOtpChangePhone' } };
const verification: Screen = { page: 'Verification', client: 'demo' };

/** From the first start to a demo account, and the pages for passwords and codes. */
export const screens: Screen[] = [
  { page: 'videoOnboarding' },
  {
    page: 'videoOnboarding',
    state: 'last film',
    steps: async (page) => {
      await press(page, 'Trading lebih pede dan anti bingung');
      await press(page, 'Gratis belajar dan berlatih trading');
    },
  },
  { page: 'signupVideoScreen', client: 'demo' },
  { page: 'signupVideoScreen', client: 'demo', state: 'failed', lost: /introduction-video/ },

  { page: 'Register' },
  { page: 'Register', state: 'filled', steps: fillRegistration },
  { page: 'Register', state: 'refused', steps: (page) => press(page, 'Buka Akun QIVA') },
  signUp('choice of the channel'),
  signUp('code', typeCode('')),
  signUp('right code', typeCode('123456')),
  {
    ...terms,
    steps: (page) => page.frameLocator('iframe').getByText('Kebijakan Privasi').waitFor(),
  },
  { ...terms, state: 'failed', lost: /terms_and_conditions/ },

  { page: 'forgotPassword' },
  { page: 'forgotPasswordConfirmation', steps: (page) => fill(page, 'new_password', 'rahasia') },
  { page: 'ForceUpdatePassword' },
  changePassword,
  {
    ...changePassword,
    state: 'refused',
    steps: async (page) => {
      await fill(page, 'old_password', 'Rahasia#00');
      await fill(page, 'new_password', 'Rahasia#99');
      await fill(page, 'confirm_password', 'Rahasia#99');
      await press(page, 'Ubah Password');
      await page.getByText('Password saat ini salah.').waitFor();
      await page.getByRole('button').getByText('Ubah Password').waitFor();
    },
  },

  verification,
  { ...verification, state: 'sent', steps: (page) => press(page, 'Kirim Email Verifikasi') },
  byPhone,
  { ...byPhone, state: 'by mail', steps: (page) => press(page, 'Saya sudah tidak memiliki nomor ini') },
  { ...byPhone, state: 'dark', params: { ...byPhone.params, themeMode: 'dark' } },
  { page: 'otpRegistration', params: { registerData: { resend_waiting_time: 90 } } },
  { page: 'pinOTP', client: 'demo' },
  { page: 'pinConfirmation', client: 'demo' },
];
