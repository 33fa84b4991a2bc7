import { createSelector } from '@reduxjs/toolkit';
import type { User } from '@/model/account';
import type { ProductRecord, TradeableItem } from '@/model/market';
import type { RootState } from './index';

const session = ({ authorizationReducer }: RootState) => authorizationReducer;

const NO_USER: User = {};

export const userSelector = (state: RootState) => session(state).user ?? NO_USER;
export const temporaryUserSelector = (state: RootState) => session(state).temporaryUser;
export const loginSessionSelector = (state: RootState) => session(state).inLoginSession;
export const activeAccountSelector = (state: RootState) => session(state).activeAccount;
export const accountIdSelector = (state: RootState) => session(state).activeAccount.id;
export const contactSalesSelector = (state: RootState) => session(state).contactSales;

/** The client's demo accounts, then the live ones. The server may leave a list out, or send null. */
export const accountsSelector = createSelector(userSelector, ({ demo_accounts, live_accounts }) => [
  ...(demo_accounts ?? []),
  ...(live_accounts ?? []),
]);

export const tradeableSymbolSelector = (state: RootState) => session(state).tradeableSymbol;
export const allProductSelector = (state: RootState) => session(state).availableProducts;

export const trackConsentSelector = (state: RootState) => session(state).trackConsent;
export const activeSalesCodeSelector = (state: RootState) => session(state).activeSalesCode;
export const brazeProTipsSelector = (state: RootState) => session(state).brazeProTips;
export const brazeTrIdSelector = (state: RootState) => session(state).brazeData.user_tr_id;
export const notificationTokenSelector = (state: RootState) => session(state).notificationToken;
export const userDownloadSourceSelector = (state: RootState) => session(state).userDownloadSource;
export const notifRefreshTokenSelector = (state: RootState) => session(state).refreshNotifToken;
export const unreadNotificationSelector = (state: RootState) =>
  Number(session(state).notificationData?.data?.total_notification_unread) || 0;

export const reactivationReferralSelector = (state: RootState) =>
  state.generalReducer.is_reactivation_referral;

export const favoriteSymbolsSelector = createSelector(
  (state: RootState) => session(state).userFavorites,
  (favorites) => favorites.map(({ symbol }) => symbol),
);

/** The product of each symbol id: the first that lists it. */
export const productsBySymbolSelector = createSelector(allProductSelector, (products) => {
  const found = new Map<string, ProductRecord>();
  for (const product of products) {
    for (const symbol of product.symbols) if (!found.has(symbol)) found.set(symbol, product);
  }
  return found;
});

/** The account's tradeable symbols with their products and ratios, in whatever order those arrive. */
export const tradeableDataSelector = createSelector(
  [
    tradeableSymbolSelector,
    productsBySymbolSelector,
    (state: RootState) => session(state).accountPositionRatio,
  ],
  (symbols, products, ratios): TradeableItem[] =>
    symbols.flatMap((symbol) => {
      const product = products.get(symbol);
      if (!product) return [];
      return {
        symbol,
        product,
        position_ratio: ratios.find((ratio) => ratio.product === product.product_symbol),
      };
    }),
);

/** A client without an account has a placeholder, which counts as a demo account. */
export const isDemoSelector = (state: RootState) => {
  const { isFakeAccount, is_demo_account } = activeAccountSelector(state);
  return Boolean(isFakeAccount || is_demo_account);
};
