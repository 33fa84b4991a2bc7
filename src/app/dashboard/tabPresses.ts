import { navigateMetaAccessCheck, withFirstProduct } from '@/services/guards';
import { innerJump, navigate, type TabName } from '@/services/navigation';
import { capturePage } from '@/services/navigation/capturePage';
import { productParams } from '@/store/productFinder';

const ORDER_DELAY_MS = 500;

/** Highlights a tab before its page shows. Without an argument, the tab whose page shows is highlighted. */
type Highlight = (tab?: TabName) => void;

let latestPress = 0;

/** Handles a press on a tab, unless another follows before its page shows. Links and buttons bypass this. */
export const pressTab = (tab: TabName, highlight: Highlight) => {
  latestPress += 1;
  const press = latestPress;
  const isLatest = () => press === latestPress;
  highlight();

  if (tab === 'Home' || tab === 'More') return innerJump(tab);
  if (tab === 'Trade')
    return withFirstProduct(
      (first) => isLatest() && navigate('symbolDetail', { ...productParams(first), directEmitter: true }),
    );
  navigateMetaAccessCheck(() => {
    if (!isLatest()) return;
    if (tab === 'Market') return innerJump(tab);
    highlight(tab);
    const isHere = capturePage();
    setTimeout(() => {
      if (!isLatest()) return;
      if (isHere()) innerJump(tab);
      highlight();
    }, ORDER_DELAY_MS);
  });
};
