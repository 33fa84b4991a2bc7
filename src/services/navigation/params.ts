import type { PinMode } from '@/config/constants';
import type { RouteName, TabName } from './routeNames';

/**
 * What a page takes when it opens, by its name; the work on a page adds its row. A page without a row
 * takes any record.
 */
export interface RouteParams {
  Dashboard: { screen?: TabName; params?: object };
  Filter: { title?: string };
  pinRegistration: { mode?: PinMode };
  staticPage: { slug: string };
  symbolDetail: { symbolId?: string; productId?: string; productSymbol?: string; directEmitter?: boolean };
}

export type ParamsOf<Name extends RouteName | TabName> = Name extends keyof RouteParams
  ? RouteParams[Name]
  : object;
