import type { TradeableItem } from '@/model/market';
import { navigateMetaAccessCheck } from '@/services/guards';
import { getCurrentRoute, innerJump, navigate, type TabName } from '@/services/navigation';
import { loadProducts } from '@/services/session';
import { firstTradeable, productParams } from '@/store/products';

/**
 * Where there is nothing to trade, the products are still on their way or reading them has failed: they are read
 * first. Who has gone elsewhere meanwhile stays there.
 */
const withFirstProduct = (open: (first: TradeableItem) => void) =>
  navigateMetaAccessCheck(async () => {
    const page = getCurrentRoute()?.name;
    if (!firstTradeable()) await loadProducts();
    const first = firstTradeable();
    if (first && getCurrentRoute()?.name === page) open(first);
  });

const openMarket = () => withFirstProduct(() => innerJump('Market'));

/** The product page of the first product that the account may trade. */
const openProduct = () =>
  withFirstProduct((first) => navigate('symbolDetail', { ...productParams(first), directEmitter: true }));

const openOrders = () => navigateMetaAccessCheck(() => setTimeout(() => innerJump('Order'), 500));

/** What a press on a tab does. Code that switches tabs goes past these rules. */
export const tabPresses: Record<TabName, () => void> = {
  Home: () => innerJump('Home'),
  Market: openMarket,
  Trade: openProduct,
  Order: openOrders,
  More: () => innerJump('More'),
};
