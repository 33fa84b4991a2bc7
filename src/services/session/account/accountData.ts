import type { ProductRecord } from '@/model/market';
import { isDone } from '@/pure/replies';
import { getAllProducts, getFavorites, getMappedSymbols } from '@/services/api/markets';
import { getPositionRatio } from '@/services/api/user';
import { getGatewayForwarder } from '@/services/gateway';
import { repeatForAccount } from '@/services/gateway/repeatForAccount';
import { setupMetaTime } from '@/services/live/serverTime';
import { accountScope } from '@/services/scopes';
import { store } from '@/store';
import { accountIdSelector, activeAccountSelector } from '@/store/selectors';
import {
  setAccountPositionRatio,
  setAppSymbols,
  setAvailableProducts,
  setTradeableSymbol,
  setUserFavorites,
} from '@/store/session';
import { tryLoad } from '@/services/request/tryLoad';
import { getDisclaimerData } from './oneClick';

/** The trading server's symbols, with the name that the account's group gives them. */
type SymbolList = { symbol: string; label?: string }[];

/** Loads the active account's symbols, then the products. Rejects when either fails. */
export const loadProducts = async (isQuiet = false) => {
  const ids = (symbols: SymbolList) => symbols.map(({ symbol }) => symbol);
  const handles = isQuiet ? [400] : [];
  const list = await getGatewayForwarder<{ data?: SymbolList }>({ mode: 'symbol', rename: 1 }, handles);
  const symbols = list?.data;
  if (!Array.isArray(symbols)) return undefined;
  store.dispatch(setTradeableSymbol(ids(symbols)));
  const groups = () => getMappedSymbols({ symbol: ids(symbols).join(',') });
  // The server refuses an empty list, and its refusal would open an alert.
  if (symbols.length) void tryLoad(groups, (data) => store.dispatch(setAppSymbols(data)), accountScope);
  else store.dispatch(setAppSymbols({}));
  const reply = await accountScope.run(getAllProducts);
  if (!reply?.data) return undefined;
  store.dispatch(setAvailableProducts(reply.data.map((product) => withLabel(product, symbols))));
  return reply;
};

const withLabel = (product: ProductRecord, symbols: SymbolList): ProductRecord => ({
  label: symbols.find(({ symbol }) => product.symbols.includes(symbol))?.label ?? '',
  ...product,
});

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

const loadRatios = () =>
  tryLoad(
    () => getPositionRatio({ account: accountIdSelector(store.getState()) }),
    (data) => store.dispatch(setAccountPositionRatio(data)),
    accountScope,
  );

/** Loads everything that belongs to the active account, and repeats each part until it succeeds. */
export const loadAccountData = () => {
  for (const load of [getDisclaimerData, loadProducts, loadFavorites, loadRatios])
    void repeatForAccount(load);
  void setupMetaTime();
};
