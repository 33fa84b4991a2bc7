import { navigateMetaAccessCheck, withFirstProduct } from '@/services/guards';
import { innerJump, navigate, type TabName } from '@/services/navigation';
import { capturePage } from '@/services/navigation/capturePage';
import { productParams } from '@/store/productFinder';

const ORDER_DELAY_MS = 500;

/** Lights a tab before its page shows; the one that shows when left out. */
type Light = (tab?: TabName) => void;

let latestPress = 0;

/** What a press on a tab does, unless another follows before its page shows. Switching tabs from code bypasses this. */
export const pressTab = (tab: TabName, light: Light) => {
  latestPress += 1;
  const press = latestPress;
  const isLatest = () => press === latestPress;
  light();

  if (tab === 'Home' || tab === 'More') return innerJump(tab);
  if (tab === 'Trade')
    return withFirstProduct(
      (first) => isLatest() && navigate('symbolDetail', { ...productParams(first), directEmitter: true }),
    );
  navigateMetaAccessCheck(() => {
    if (!isLatest()) return;
    if (tab === 'Market') return innerJump(tab);
    light(tab);
    const isHere = capturePage();
    setTimeout(() => {
      if (!isLatest()) return;
      if (isHere()) innerJump(tab);
      light();
    }, ORDER_DELAY_MS);
  });
};
