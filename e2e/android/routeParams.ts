import type { ParamsOf, RouteName } from '../../src/services/navigation';

/** What `routes.walk.ts` opens a page with. A page without a row gets no parameters. */
export const routeParams: { [Name in RouteName]?: ParamsOf<Name> } = {
  staticPage: { slug: 'terms-condition' },
  symbolDetail: { symbolId: 'EURUSD', productId: 'EURUSD', productSymbol: 'EURUSD' },
};
