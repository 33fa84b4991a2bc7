import type { Fields } from '@/model/api';
import type { ProductRecord, TradeableItem } from '@/model/market';
import type { OneClickAgreement } from './general';
import { store } from './index';
import {
  activeAccountSelector,
  allProductSelector,
  productsBySymbolSelector,
  tradeableDataSelector,
  tradeableSymbolSelector,
  userSelector,
} from './selectors';

/** The product that a symbol id belongs to. */
export const productFinder = (symbol: string) => productsBySymbolSelector(store.getState()).get(symbol);

/** The symbol to open for a product's name: the first of its symbols that the account may trade. */
export const symbolFinder = (name: string) => tradeableOf((product) => product.product_name === name);

/** The same for a product's code. */
export const symbolFinderTopVolume = (code: string) => tradeableOf((product) => product.product === code);

const tradeableOf = (isWanted: (product: ProductRecord) => boolean) => {
  const state = store.getState();
  const tradeable = tradeableSymbolSelector(state);
  const product = allProductSelector(state).find(isWanted);
  return product?.symbols.find((symbol) => tradeable.includes(symbol)) ?? null;
};

export const positionRatioFinder = (symbol = '') =>
  store.getState().authorizationReducer.accountPositionRatio.find((ratio) => ratio.symbol?.includes(symbol));

export const getTradeableSymbolSelect = () =>
  tradeableSymbolSelector(store.getState()).map((symbol) => ({ label: symbol, value: symbol }));

/** The entries of the current account. Of the demo accounts, the client's first stands for all. */
export const filterCurrentAccountOCT = (entries: OneClickAgreement[] = []) => {
  const state = store.getState();
  const { id, is_demo_account } = activeAccountSelector(state);
  const current = is_demo_account ? userSelector(state).demo_accounts?.[0]?.account : id;
  return entries.filter(({ account }) => account === String(current));
};

/** Favourites first, each group in its own order. */
export const sortFavorite = <Item extends { symbol: string }>(items: Item[] = [], favorites: string[] = []) =>
  items
    .map((item) => {
      const is_favourite = favorites.includes(item.symbol) ? 1 : 0;
      return { ...item, is_favourite, priority_index: 1 - is_favourite };
    })
    .sort((one, other) => one.priority_index - other.priority_index);

/** Index names with their codes. */
export const indexSymbolConventer = () => [
  ['OIL', 'CLS10'],
  ['DowJones', 'DJ'],
  ['Nikkei', 'NK'],
  ['S&P', 'SP'],
  ['Nasdaq', 'NQ'],
  ['HangSeng', 'HK'],
  ['hangseng', 'hk'],
];

/** Adds the caller's identity to a gateway payload. */
export const mapSocketPayload = (
  payload: Fields = {},
  {
    access_token,
    server,
    id,
    email,
  }: { access_token?: string; server?: string; id?: string; email?: string } = {},
) => ({ ...payload, token: access_token, server, login: id, id: email });

/** What opens where the user is to trade and has chosen no product. */
export const firstTradeable = () => tradeableDataSelector(store.getState())[0];

/** The route parameters that name a product. */
export const productParams = ({ symbol, product }: Pick<TradeableItem, 'symbol' | 'product'>) => ({
  symbolId: symbol,
  productId: product.product,
  productSymbol: product.product_symbol,
});
