import type { Page } from '@playwright/test';
import type { RouteName, TabName } from '../src/services/navigation';

export interface Screen {
  /** Also the name of its picture. */
  page: RouteName | TabName;
  params?: object;
  /** Who has signed in; nobody when left out. */
  client?: 'demo';
  /** Tells apart the pictures of a page in several states. */
  state?: string;
  /** What is done on the page before the picture is taken. */
  steps?: (page: Page) => Promise<void>;
}

/** The pages that `npm run pictures` saves. */
export const screens: Screen[] = [
  { page: 'Home', client: 'demo' },
  { page: 'Market', client: 'demo' },
  { page: 'Order', client: 'demo' },
  { page: 'More', client: 'demo' },
];
