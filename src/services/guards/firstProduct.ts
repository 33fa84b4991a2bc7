import type { TradeableItem } from '@/model/market';
import { wait } from '@/platform/wait';
import { capturePage } from '@/services/navigation/capturePage';
import { settle } from '@/services/request/settle';
import { loadProducts } from '@/services/session/account/accountData';
import { firstTradeable } from '@/store/productFinder';
import { alertError, behindLoader, openNetworkAlert } from '@/store/overlays';
import { navigateMetaAccessCheck } from './metaAccess';

/** The products go on loading in the background, so a later press may need no wait. */
const MAX_WAIT_MS = 15_000;

/** Calls `open` with the account's first product. Products that are missing are loaded first. */
export const withFirstProduct = (open: (first: TradeableItem) => void) =>
  navigateMetaAccessCheck(async () => {
    const isHere = capturePage();
    const read = () => Promise.race([settle(() => loadProducts(true)), wait(MAX_WAIT_MS)]);
    const outcome = firstTradeable() ? undefined : await behindLoader(read);
    if (!isHere()) return;
    const first = firstTradeable();
    if (first) open(first);
    else if (outcome?.end === 'refused') alertError(outcome.text);
    else openNetworkAlert({});
  });
