import type { Page } from '@playwright/test';
import { LOGINS } from '../broker/fixtures/logins';
import type { TourKey } from '../src/store/session';
import { comeBack, comeBackAs } from './comeBack';

export type ClientName = keyof typeof LOGINS;

export interface SessionOptions {
  /** The account that `live` or `partner` chooses, by its number; the first live account when left out. */
  account?: string;
  /** The tours that the user hasn't seen yet. All others count as seen: they would cover their pages. */
  tours?: TourKey[];
}

const TOURS: Record<TourKey, true> = {
  HOME_TUTORIAL: true,
  CHART_TUTORIAL: true,
  ACCOUNT_INFO_TUTORIAL: true,
  SIGNAL_TOUR: true,
  TOP_VOLUME_TOUR: true,
  EDUCATION_TOUR: true,
  TRADE_TOUR: true,
  ORDER_TOUR: true,
  MARKET_TOUR: true,
  DEPOSIT_TOUR: true,
  PRODUCT_DETAIL_TOUR: true,
  PRODUCT_DETAIL_TOUR_SENTIMENT: true,
  E_WALLET_TOUR: true,
  ACCOUNT_LIST_TOUR: true,
  REWARDS_TOUR: true,
  PRODUCT_DETAIL_TOUR_ARD: true,
  EDIT_CHART_TUTORIAL: true,
  EDIT_CHART_TUTORIAL_SIGNAL: true,
};

/** What is stored once the user has seen the videos, and every tour except `tours`. */
export const onboarded = (tours: TourKey[] = []) => ({
  authorizationReducer: {
    completedTutorial: (Object.keys(TOURS) as TourKey[]).filter((tour) => !tours.includes(tour)),
  },
  generalReducer: { viewPrelogin: true, viewSignupVideo: true },
});

export const sendLogin = async (page: Page, email: string, password: string) => {
  await page.getByLabel('Email').fill(email);
  await page.getByLabel('Password', { exact: true }).fill(password);
  await page.keyboard.press('Enter');
};

/** Waits until the page asks for the PIN. */
export const typePin = async (page: Page, pin: string, title = 'Masukkan PIN Anda') => {
  await page.getByRole('heading', { name: title }).waitFor();
  await page.keyboard.type(pin);
};

/** On the page that follows a live client's sign-in. */
export const chooseAccount = async (page: Page, account: string) => {
  await page.getByRole('radio', { name: account }).first().click();
  await page.getByRole('button', { name: 'Trading Sekarang' }).click();
};

/** Signs in as one of the broker's clients, up to the choice of an account. */
export const enterCredentials = async (
  page: Page,
  origin: string,
  client: ClientName,
  { tours }: SessionOptions = {},
) => {
  const { email, password, pin } = LOGINS[client];
  const stored = onboarded(tours);

  // Only a demo client's session is resumed; the others authenticate at every start.
  if (client === 'demo') {
    await comeBackAs(page, origin, email, password, stored);
    await page.goto(origin);
  } else {
    await comeBack(page, origin, stored);
    await page.goto(origin);
    await sendLogin(page, email, password);
    await typePin(page, pin);
  }
};

/** Opens the dashboard as one of the broker's clients. */
export const openDashboard = async (
  page: Page,
  origin: string,
  client: ClientName,
  options: SessionOptions = {},
) => {
  await enterCredentials(page, origin, client, options);
  if (client !== 'demo') await chooseAccount(page, options.account ?? 'LIVE');
  await page.getByTestId('view_beranda').waitFor();
};
