import { LINK_META_APPGALERY, LINK_META_APPSTORE, LINK_META_PLAYSTORE } from '@/config/settings';
import { deviceBrand, platformName } from '@/platform/device';
import { openUrl } from '@/platform/linking/openUrl';
import { navigate } from '@/services/navigation';
import { accountChanger, accountScope } from '@/services/session';
import { store } from '@/store';
import { firstTradeable, productParams } from '@/store/products';
import { accountIdSelector, accountsSelector } from '@/store/selectors';
import type { ListEntry } from './menuItems';

/** After this long the page no longer opens: it would surprise the user. */
const PRODUCTS_TIMEOUT_MS = 10_000;

/** Opens the account's first product, switching to it if need be. An MT5 account trades in another app. */
export const tradeNow = async ({ account, meta_version }: ListEntry, isInFront: () => boolean) => {
  if (meta_version === 'MT5') return void openUrl(storePage());

  if (account !== accountIdSelector(store.getState())) {
    const entry = accountsSelector(store.getState()).find((other) => other.account === account);
    if (!entry || !(await accountChanger(entry))) return;
    const stay = accountScope.current();
    await productsLoaded();
    if (stay.isOver() || !isInFront()) return;
  }

  const first = firstTradeable();
  if (first) navigate('symbolDetail', productParams(first));
};

const storePage = () => {
  if (platformName === 'ios') return LINK_META_APPSTORE;
  return deviceBrand === 'HUAWEI' ? LINK_META_APPGALERY : LINK_META_PLAYSTORE;
};

const productsLoaded = () =>
  new Promise<void>((resolve) => {
    if (firstTradeable()) return resolve();
    const finish = () => {
      unsubscribe();
      clearTimeout(timer);
      resolve();
    };
    const timer = setTimeout(finish, PRODUCTS_TIMEOUT_MS);
    const unsubscribe = store.subscribe(() => firstTradeable() && finish());
  });
