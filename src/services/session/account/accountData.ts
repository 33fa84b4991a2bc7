import type { AccountEntry } from '@/model/account';
import type { ProductRecord } from '@/model/market';
import { wait } from '@/platform/wait';
import { isDone } from '@/pure/replies';
import { getAllProducts, getFavorites, getMappedSymbols } from '@/services/api/markets';
import { getUserData } from '@/services/api/user';
import { getGatewayForwarder } from '@/services/gateway';
import { setupMetaTime } from '@/services/live/serverTime';
import { store } from '@/store';
import { activeAccountSelector } from '@/store/selectors';
import {
  setAccountPositionRatio,
  setAppSymbols,
  setAvailableProducts,
  setTradeableSymbol,
  setUserFavorites,
} from '@/store/session';
import { accountScope } from '../scopes';
import { tryLoad } from '../tryLoad';

/** The trading server's symbols, with the name that the account's group gives them. */
type SymbolList = { symbol: string; label?: string }[];

/** Loads the active account's symbols, then the products. Null when either fails. */
export const loadProducts = async () => {
  const ids = (symbols: SymbolList) => symbols.map(({ symbol }) => symbol);
  const list = await tryLoad(
    () => getGatewayForwarder<{ data?: SymbolList }>({ mode: 'symbol', rename: 1 }),
    (symbols) => store.dispatch(setTradeableSymbol(ids(symbols))),
    accountScope,
  );
  if (!list?.data) return null;
  const symbols = list.data;
  const groups = () => getMappedSymbols({ symbol: ids(symbols).join(',') });
  // The server refuses an empty list, and its refusal would open an alert.
  if (symbols.length) void tryLoad(groups, (data) => store.dispatch(setAppSymbols(data)), accountScope);
  else store.dispatch(setAppSymbols({}));
  const putProducts = (data: ProductRecord[]) =>
    store.dispatch(setAvailableProducts(data.map((product) => withLabel(product, symbols))));
  return tryLoad(getAllProducts, putProducts, accountScope);
};

const RETRY_DELAYS_MS = [2000, 5000, 10_000, 30_000];

/** Nothing can be traded without symbols, so a failed load is retried while the account stays active. */
export const loadProductsWithRetry = async () => {
  const stay = accountScope.current();
  if (await loadProducts()) return;
  for (const delay of RETRY_DELAYS_MS) {
    await wait(delay);
    if (stay.isOver() || (await loadProducts())) return;
  }
};

const withLabel = (product: ProductRecord, symbols: SymbolList): ProductRecord => ({
  label: symbols.find(({ symbol }) => product.symbols.includes(symbol))?.label ?? '',
  ...product,
});

/** The active account's favourites. */
export const loadFavorites = () =>
  tryLoad(fetchFavorites, (data) => store.dispatch(setUserFavorites(data)), accountScope);

/** A missing list means no favourites. Refetches when the user changed them while the request was pending. */
const fetchFavorites = async (): ReturnType<typeof getFavorites> => {
  const stay = accountScope.current();
  const { userFavorites } = store.getState().authorizationReducer;
  const { id: account, is_demo_account } = activeAccountSelector(store.getState());
  const reply = await getFavorites({ account, account_mode: is_demo_account ? 'demo' : 'live' });
  const isOutdated = store.getState().authorizationReducer.userFavorites !== userFavorites;
  if (isOutdated && !stay.isOver()) return fetchFavorites();
  return isDone(reply) ? { ...reply, data: reply.data ?? [] } : reply;
};

/** Favourites, open position ratios and the trading server's clock. */
export const handleAccountAdditionalData = ({ account }: AccountEntry) => {
  void loadFavorites();
  const ratios = () => getUserData({ type: 'open_position_ratio', account });
  void tryLoad(ratios, (data) => store.dispatch(setAccountPositionRatio(data)), accountScope);
  void setupMetaTime();
};
