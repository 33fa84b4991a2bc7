import type { Page } from '@playwright/test';
import type { Screen } from '../screen';

const market = (state: string, rest: Partial<Screen>): Screen => ({
  page: 'Market',
  client: 'demo',
  state,
  ...rest,
});
const forex = (page: Page) => page.getByRole('tab', { name: 'Forex' }).click();
const prices = (page: Page) =>
  page
    .getByText(/^H: \d/)
    .first()
    .waitFor();

export const screens: Screen[] = [
  { page: 'Market', client: 'demo', steps: prices },
  market('forex', { steps: (page) => forex(page).then(() => prices(page)) }),
  market('index', {
    steps: (page) =>
      page
        .getByRole('tab', { name: 'Index' })
        .click()
        .then(() => prices(page)),
  }),
  market('no prices', { silent: /"mode":"price"/ }),
  market('loading', { silent: /"mode":"symbol"/ }),
  market('failed', { lost: /"mode":"symbol"/ }),
  market('no favourites', { empty: /list-favourites/ }),
  market('no products', { empty: /"mode":"symbol"/, steps: forex }),
];
