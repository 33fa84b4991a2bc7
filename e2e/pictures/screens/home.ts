import type { Page } from '@playwright/test';
import type { Control } from '../../control';
import type { Screen } from '../screen';
import { pressing } from '../steps';

const scrollTo = (text: string) => (page: Page) =>
  page
    .getByText(text)
    .first()
    .evaluate((element) => element.scrollIntoView({ block: 'center' }));
const openPage =
  (name: string, ...next: string[]) =>
  async (page: Page) => {
    await pressing(name)(page);
    await page.frameLocator('iframe').getByRole('heading').first().waitFor();
    await pressing(...next)(page);
  };
const loaded = (page: Page) => page.getByText('Trading Signal QIVA').waitFor();
const home = (state: string, client: Screen['client'], rest: Partial<Screen> = {}): Screen => ({
  page: 'Home',
  client,
  state,
  steps: loaded,
  ...rest,
});
const reply = (path: string, data: object) => (control: Control) =>
  control('POST replies', { path, body: { status: 1, data }, times: 9 });

const COMPETITION = 'Trading Competition: Total';
const ACCOMPLISHED = {
  percentage_progress: 100,
  total_lot_side_occured: 7.25,
  days_left: 3,
  badge_title: '3 hari lagi',
  target_lot_breakdown: [0, 1, 2, 3, 4, 5].map((lots) => ({
    step_lot: lots,
    is_achieve: true,
    label: `${lots} Lot`,
  })),
};

/** Home, and the pages that its campaigns open. */
export const screens: Screen[] = [
  home('demo', 'demo'),
  home('live', 'live'),
  home('placeholder', 'demo', {
    prepare: (control) => control('PATCH users/demo@qiva.test', { accounts: { 800101: null } }),
  }),
  home('loading', 'demo', { silent: /breaking|my-hints|trading-signals/, steps: undefined }),
  home('failed', 'demo', { lost: /breaking|list-banner|top-movers|signal/ }),
  home('campaigns', 'live', { steps: scrollTo('Trading Challenge') }),
  home('invitation', 'partner', { steps: scrollTo('Trading Challenge') }),
  home('accomplished', 'live', {
    prepare: reply('/qob-challenge-progress', ACCOMPLISHED),
    steps: scrollTo('Trading Challenge'),
  }),
  home('competition', 'live', { steps: scrollTo('QIVA Trading Competition') }),
  home('banners', 'demo', { steps: scrollTo('Promo Terkini') }),
  home('large balance', 'live', {
    prepare: (control) =>
      control('PATCH users/live@qiva.test', { accounts: { 700201: { balance: 1234567.89 } } }),
  }),
  home('competition page', 'live', { steps: openPage(COMPETITION) }),
  home('competition refused', 'demo', { steps: openPage(COMPETITION, 'Daftar Sekarang') }),
  home('competition form', 'partner', { steps: openPage(COMPETITION, 'Daftar Sekarang') }),
  home('competition accounts', 'partner', { steps: openPage(COMPETITION, 'Daftar Sekarang', 'Pilih Akun') }),
  home('VPS page', 'demo', { steps: openPage('Nimbo VPS') }),
  home('promo page', 'live', { steps: openPage('Promo Poin Rewards') }),
  home('challenge page', 'partner', { steps: openPage('Ikuti Challenge') }),
  home('challenge started', 'partner', { steps: openPage('Ikuti Challenge', 'Mulai Challenge') }),
];
