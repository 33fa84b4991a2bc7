import { LINK_META_APPGALERY, LINK_META_APPSTORE, LINK_META_PLAYSTORE } from '@/config/settings';
import { deviceBrand, platformName } from '@/platform/device';
import { openUrl } from '@/platform/linking/openUrl';
import { withFirstProduct } from '@/services/guards';
import { navigate } from '@/services/navigation';
import { accountChanger } from '@/services/session';
import { store } from '@/store';
import { productParams } from '@/store/productFinder';
import { accountIdSelector, accountsSelector } from '@/store/selectors';
import type { ListEntry } from './menuItems';

/** Switches to the account if needed, and opens its first product. MT5 accounts trade in another app. */
export const tradeNow = async ({ account, meta_version }: ListEntry) => {
  if (meta_version === 'MT5') return void openUrl(storePage());

  if (account !== accountIdSelector(store.getState())) {
    const entry = accountsSelector(store.getState()).find((other) => other.account === account);
    if (!entry || !(await accountChanger(entry))) return;
  }
  withFirstProduct((first) => navigate('symbolDetail', productParams(first)));
};

const storePage = () => {
  if (platformName === 'ios') return LINK_META_APPSTORE;
  return deviceBrand === 'HUAWEI' ? LINK_META_APPGALERY : LINK_META_PLAYSTORE;
};
