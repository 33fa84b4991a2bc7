import { navigateMetaAccessCheck, withFirstProduct } from '@/services/guards';
import { innerJump, navigate, type TabName } from '@/services/navigation';
import { capturePage } from '@/services/navigation/capturePage';
import { productParams } from '@/store/products';

/** The product page of the first product that the account may trade. */
const openProduct = () =>
  withFirstProduct((first) => navigate('symbolDetail', { ...productParams(first), directEmitter: true }));

const openOrders = () =>
  navigateMetaAccessCheck(() => {
    const isHere = capturePage();
    setTimeout(() => isHere() && innerJump('Order'), 500);
  });

/** What a press on a tab does. Switching tabs from code bypasses these. */
export const tabPresses: Record<TabName, () => void> = {
  Home: () => innerJump('Home'),
  Market: () => navigateMetaAccessCheck(() => innerJump('Market')),
  Trade: openProduct,
  Order: openOrders,
  More: () => innerJump('More'),
};
