import type { Page } from '@playwright/test';
import type { RouteName, TabName } from '../../src/services/navigation';
import type { ClientName, SessionOptions } from '../signIn';
import type { Control } from '../control';

/** One picture of a page. Every file in `screens/` exports a list of them as `screens`. */
export interface Screen extends SessionOptions {
  /** Also the name of its picture. */
  page: RouteName | TabName;
  params?: object;
  /** Who has signed in; nobody when left out. */
  client?: ClientName;
  /** Tells apart the pictures of a page in several states. */
  state?: string;
  /** Runs before the app starts. Each picture has its own broker. */
  prepare?: (control: Control) => Promise<unknown>;
  /** Requests whose address or body matches are never answered, for a loading state. */
  silent?: RegExp;
  /** Requests that match get no connection, for a failed state. */
  lost?: RegExp;
  /** Requests that match get an empty list. */
  empty?: RegExp;
  /** What is done on the page before the picture is taken. */
  steps?: (page: Page, control: Control) => Promise<unknown>;
}
