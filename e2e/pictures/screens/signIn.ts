import type { Page } from '@playwright/test';
import { LOGINS } from '../../../broker/fixtures/logins';
import { sendLogin } from '../../signIn';
import type { Screen } from '../screen';

const pinPage = (mode: string, digits = ''): Screen => ({
  page: 'pinRegistration',
  state: digits ? `${mode}, typed` : mode,
  params: { mode },
  steps: async (page) => {
    await page.getByRole('progressbar', { name: 'PIN' }).waitFor();
    await page.keyboard.type(digits);
  },
});

const logIn = (page: Page, password: string = LOGINS.live.password) =>
  sendLogin(page, LOGINS.live.email, password);

/** Signs in, up to the choice of an account. */
const chooseAccount = async (page: Page) => {
  await logIn(page);
  await page.getByText('Masukkan PIN Anda').waitFor();
  await page.keyboard.type(LOGINS.live.pin);
  await page.getByText('700201').waitFor();
};

export const screens: Screen[] = [
  { page: 'Login' },
  { page: 'Login', state: 'busy', silent: /authorize/, steps: (page) => logIn(page) },
  { page: 'Login', state: 'refused', steps: (page) => logIn(page, 'Rahasia') },
  { page: 'Login', state: 'accounts', steps: chooseAccount },
  pinPage('VERIFY_PIN'),
  pinPage('VERIFY_PIN', '1234'),
  pinPage('REGISTRATION'),
  pinPage('REGISTRATION', '112233'),
  pinPage('CHANGE_PIN'),
  { page: 'pinVerifySuccess', params: { mode: 'REGISTRATION' } },
  { page: 'forgotPin' },
  {
    page: 'forgotPin',
    client: 'demo',
    state: 'refused',
    steps: async (page) => {
      await page.getByTestId('inp_pin_fill_password').fill('Rahasia');
      await page.keyboard.press('Enter');
    },
  },
  { page: 'forgotPasswordPin' },
  {
    page: 'Login',
    state: 'password forgotten',
    steps: async (page) => {
      await logIn(page);
      await page.getByText('Masukkan PIN Anda').waitFor();
      await page.evaluate('openPage("forgotPasswordPin")');
      await page.getByRole('button', { name: 'Kirim' }).click();
      await page.getByText('Kirim Ulang').waitFor();
    },
  },
  { page: 'recomendationPin' },
];
