import type { Page } from '@playwright/test';
import type { RouteName, TabName } from '../../src/services/navigation';
import { marketScreens } from './marketScreens';
import { productScreens } from './productScreens';
import { signInScreens } from './signInScreens';
import { signUpScreens } from './signUpScreens';

export interface Screen {
  /** Also the name of its picture. */
  page: RouteName | TabName;
  params?: object;
  /** Who has signed in; nobody when left out. */
  client?: 'demo';
  /** Tells apart the pictures of a page in several states. */
  state?: string;
  /** Requests whose address or body matches are never answered, for a page that loads, */
  silent?: RegExp;
  /** or get no connection, for one that failed, */
  lost?: RegExp;
  /** or an empty list. */
  empty?: RegExp;
  /** What is done on the page before the picture is taken. */
  steps?: (page: Page) => Promise<void>;
}

/** The pages that `npm run pictures` saves. */
export const screens: Screen[] = [
  { page: 'Home', client: 'demo' },
  { page: 'Order', client: 'demo' },
  { page: 'More', client: 'demo' },
  {
    page: 'Home',
    client: 'demo',
    state: 'accounts',
    steps: (page) => page.getByRole('button', { name: 'Ganti akun' }).click(),
  },
  ...signInScreens,
  ...signUpScreens,
  ...marketScreens,
  ...productScreens,
];
