import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { trackMixpanelPage, trackScreenView } from '@/services/analytics';
import { useOnFocus, useTimeout } from '@/services/hooks';
import { useParams } from '@/services/navigation';
import { tracks } from '@/services/navigation/tracks';
import { store } from '@/store';
import { openTutorialScreen } from '@/store/general';
import { TopTabView } from '@/ui/tabs/TopTabView';
import { hasDoneTutorial, PAGE_ELEMENT } from '@/ui/tours';
import { OrderHistory } from './history/OrderHistory';
import { type HistoryQuery, reportHistory, TODAY } from './history/periods';
import { LiveOrders } from './LiveOrders';

const TABS = [
  { key: 'open', title: 'Open', page: 'Order Open', track: tracks.ordersOpen },
  { key: 'pending', title: 'Pending', page: 'Order Pending', track: tracks.ordersPending },
  { key: 'history', title: 'Riwayat', track: tracks.ordersHistory },
] as const;

const LINK_DELAY_MS = 500;

/** The Order tab. Each visit starts on the open positions, unless a route parameter names another list. */
const Order = () => {
  const navigation = useNavigation();
  const { activeTab, refreshId } = useParams<'Order'>();
  const [index, setIndex] = useState(0);
  const [query, setQuery] = useState<HistoryQuery>({ period: TODAY, cause: 'tab', count: 0 });

  const show = (next: number) => {
    const tab = TABS[next];
    if (!tab) return;
    setIndex(next);
    if (tab.key === 'history') {
      reportHistory(query.period);
      setQuery({ period: TODAY, cause: 'tab', count: query.count + 1 });
    } else trackMixpanelPage(tab.page);
    trackScreenView(tab.track);
  };
  const choose = (next: number) => {
    navigation.setParams({ activeTab: 'unset' });
    show(next);
  };

  const followLink = () => {
    if (typeof activeTab === 'number' && navigation.isFocused()) show(activeTab);
  };
  useTimeout(followLink, refreshId ? LINK_DELAY_MS : null, refreshId);

  useEffect(() => navigation.addListener('blur', () => setIndex(0)), [navigation]);
  useOnFocus(() => {
    trackMixpanelPage('Order');
    if (!hasDoneTutorial('ORDER_TOUR')) store.dispatch(openTutorialScreen('ORDER_TOUR'));
  });

  return (
    <TopTabView
      element={PAGE_ELEMENT.orderTabs}
      availableRoutes={[...TABS]}
      controlIndex={index}
      indexChangeCallback={choose}
      renderScene={({ route: { key } }) =>
        key === 'history' ? <OrderHistory query={query} onQuery={setQuery} /> : <LiveOrders type={key} />
      }
    />
  );
};

export default Order;
