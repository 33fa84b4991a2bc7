import type { ProductRecord } from '@/model/market';
import { makeid } from '@/pure/ids';
import { navigate, type SymbolDetailParams } from '@/services/navigation';
import { productParams } from '@/store/productFinder';
import { OVERVIEW_TAB } from './openSignal';

/** Opens a product's overview. Without a symbol that the account may trade, nothing happens. */
export const openOverview = (
  product: ProductRecord,
  symbolId: string | null,
  params?: SymbolDetailParams,
) => {
  if (!symbolId) return;
  navigate('symbolDetail', {
    ...productParams({ symbol: symbolId, product }),
    isSignal: false,
    activeTabIndex: OVERVIEW_TAB,
    refreshId: makeid(12),
    ...params,
  });
};
