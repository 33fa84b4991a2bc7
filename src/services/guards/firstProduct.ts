import type { TradeableItem } from '@/model/market';
import { capturePage } from '@/services/navigation/capturePage';
import { loadProducts } from '@/services/session/account/accountData';
import { firstTradeable } from '@/store/productFinder';
import { behindLoader, openNetworkAlert } from '@/store/overlays';
import { navigateMetaAccessCheck } from './metaAccess';

/** Hands over the account's first product. Products that are missing are read first. */
export const withFirstProduct = (open: (first: TradeableItem) => void) =>
  navigateMetaAccessCheck(async () => {
    const isHere = capturePage();
    if (!firstTradeable()) await behindLoader(() => loadProducts(true));
    if (!isHere()) return;
    const first = firstTradeable();
    if (first) open(first);
    else openNetworkAlert({});
  });
