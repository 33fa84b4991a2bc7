import type { TradeableItem } from '@/model/market';
import { navigateMetaAccessCheck } from '@/services/guards';
import { getCurrentRoute, innerJump, navigate, type TabName } from '@/services/navigation';
import { loadProducts } from '@/services/session';
import { firstTradeable, productParams } from '@/store/products';

/**
 * Without tradeable products, they are still loading or failed to load, so they are loaded first. Nothing opens if
 * the user has navigated away meanwhile.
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

/** What a press on a tab does. Switching tabs from code bypasses these. */
export const tabPresses: Record<TabName, () => void> = {
  Home: () => innerJump('Home'),
  Market: openMarket,
  Trade: openProduct,
  Order: openOrders,
  More: () => innerJump('More'),
};
