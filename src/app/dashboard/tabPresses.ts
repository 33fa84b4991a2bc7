import { navigateMetaAccessCheck } from '@/services/guards';
import { innerJump, navigate, type TabName } from '@/services/navigation';
import { store } from '@/store';
import { resetPagePriceData } from '@/store/polling';
import { tradeableDataSelector } from '@/store/selectors';

const firstTradeable = () => tradeableDataSelector(store.getState())[0];

const openMarket = () =>
  navigateMetaAccessCheck(() => {
    if (firstTradeable()) innerJump('Market');
  });

/** The product page of the first product that the account may trade. */
const openProduct = () => {
  store.dispatch(resetPagePriceData());
  navigateMetaAccessCheck(() => {
    const first = firstTradeable();
    if (!first) return;
    const { symbol: symbolId, product } = first;
    const { product: productId, product_symbol: productSymbol } = product;
    navigate('symbolDetail', { symbolId, productId, productSymbol, directEmitter: true });
  });
};

const openOrders = () => navigateMetaAccessCheck(() => setTimeout(() => innerJump('Order'), 500));

/** What a press on a tab does. Code that switches tabs goes past these rules. */
export const tabPresses: Record<TabName, () => void> = {
  Home: () => innerJump('Home'),
  Market: openMarket,
  Trade: openProduct,
  Order: openOrders,
  More: () => innerJump('More'),
};
