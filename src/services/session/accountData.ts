import type { AccountEntry } from '@/model/account';
import type { ProductRecord } from '@/model/market';
import { getAllProducts, getFavorites, getMappedSymbols } from '@/services/api/markets';
import { getUserData } from '@/services/api/user';
import { getGatewayForwarder } from '@/services/gateway';
import { setupMetaTime } from '@/services/live/serverTime';
import { store } from '@/store';
import {
  setAccountPositionRatio,
  setAppSymbols,
  setAvailableProducts,
  setTradeableSymbol,
  setUserFavorites,
} from '@/store/session';
import { accountEra } from './eras';
import { read } from './read';

/** The trading server's symbols, with the name that the account's group gives them. */
type SymbolList = { symbol: string; label?: string }[];

/** What the account may trade. The last account's products stay until these are there. */
export const loadProducts = () =>
  read(
    () => getGatewayForwarder<{ data?: SymbolList }>({ mode: 'symbol', rename: 1 }),
    (symbols) => {
      const ids = symbols.map(({ symbol }) => symbol);
      store.dispatch(setTradeableSymbol(ids));
      const groups = () => getMappedSymbols({ symbol: ids.join(',') });
      void read(groups, (data) => store.dispatch(setAppSymbols(data)), accountEra);
      const putProducts = (data: ProductRecord[]) =>
        store.dispatch(setAvailableProducts(data.map((product) => withLabel(product, symbols))));
      void read(getAllProducts, putProducts, accountEra);
    },
    accountEra,
  );

const withLabel = (product: ProductRecord, symbols: SymbolList): ProductRecord => ({
  label: symbols.find(({ symbol }) => product.symbols.includes(symbol))?.label ?? '',
  ...product,
});

/** Favourites, open position ratios and the trading server's clock. */
export const handleAccountAdditionalData = ({ account, demo_id }: AccountEntry) => {
  const favorites = () => getFavorites({ account, account_mode: demo_id ? 'demo' : 'live' });
  void read(favorites, (data) => store.dispatch(setUserFavorites(data)), accountEra);
  const ratios = () => getUserData({ type: 'open_position_ratio', account });
  void read(ratios, (data) => store.dispatch(setAccountPositionRatio(data)), accountEra);
  void setupMetaTime();
};
