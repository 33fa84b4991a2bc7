import { APPLINK_PREFIX } from '@/config/constants';
import { CLIENT_PATH } from '@/config/settings';
import { makeid } from '@/pure/ids';
import { calledEkycUpgrades, handleCallbe, withFirstProduct } from '@/services/guards';
import { appLinkRedirect, parseLink } from '@/services/links';
import { navigate } from '@/services/navigation';
import { ROUTES, TABS } from '@/services/navigation/routeOptions';
import { openOutside } from '@/services/outside';

/** Follows a link in a notification's message. A target that no rule knows may be the name of a route. */
export const handleHrefNavigate = (target: string) => {
  const { account = '', account_mode, deposit_request_id = '' } = parseLink(target).params;
  if (target.includes(APPLINK_PREFIX)) appLinkRedirect(target);
  else if (target.includes('deposit_manual'))
    navigate('manualDeposit', { idTransaction: deposit_request_id, isPreviousPageManual: false });
  else if (target.includes('upgradeform')) void calledEkycUpgrades({ account, account_mode });
  else if (target.includes('callme')) void handleCallbe(account);
  else if (target === 'open_order_list') openOrders(0);
  else if (['order_history', 'order', 'Order'].includes(target)) openOrders(2);
  else if (target === 'LandingPageFreeswap')
    void openOutside(`${CLIENT_PATH}/free-swap`, 'Tidak dapat membuka tautan');
  else if (target === 'tradeScreen') openTicket();
  else {
    const route = [...ROUTES, ...TABS].find((name) => name === target);
    if (route) navigate(route);
  }
};

const openOrders = (activeTab: number) => navigate('Order', { activeTab, refreshId: makeid(12) });

const openTicket = () =>
  withFirstProduct(({ symbol }) => navigate('tradeScreen', { symbolId: symbol, directEmitter: true }));
