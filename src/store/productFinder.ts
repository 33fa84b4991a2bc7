import type { ProductRecord, TradeableItem } from '@/model/market';
import { sameId } from '@/pure/ids';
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

/** The symbol to open for a product's code. */
export const symbolFinderTopVolume = (code: string) => tradeableOf((product) => product.product === code);

const tradeableOf = (isWanted: (product: ProductRecord) => boolean) => {
  const state = store.getState();
  const tradeable = tradeableSymbolSelector(state);
  const product = allProductSelector(state).find(isWanted);
  return product?.symbols.find((symbol) => tradeable.includes(symbol)) ?? null;
};

/** The entries of the current account. All demo accounts share those of the client's first. */
export const filterCurrentAccountOCT = (entries: OneClickAgreement[] = []) => {
  const state = store.getState();
  const { id, is_demo_account } = activeAccountSelector(state);
  const current = is_demo_account ? userSelector(state).demo_accounts?.[0]?.account : id;
  return entries.filter(({ account }) => sameId(account, current));
};

/** The default product, when the user hasn't chosen one. */
export const firstTradeable = () => tradeableDataSelector(store.getState())[0];

/** The route parameters that name a product. */
export const productParams = ({ symbol, product }: Pick<TradeableItem, 'symbol' | 'product'>) => ({
  symbolId: symbol,
  productId: product.product,
  productSymbol: product.product_symbol,
});
