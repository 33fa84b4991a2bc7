import { useEffect, useState } from 'react';
import { trackMixpanelPage } from '@/services/analytics';
import { useParams } from '@/services/navigation';
import { translate } from '@/texts';
import { TopTabView } from '@/ui/tabs/TopTabView';
import { NotificationScreen } from './NotificationScreen';

const TABS = [
  { key: 'account', titleKey: 'notifAccount', isCase: 'account', page: 'Notification' },
  { key: 'alert', titleKey: 'notifAlert', isCase: 'transaction', page: 'Notification Transaction' },
  { key: 'promo', titleKey: 'notifPromo', isCase: 'update', page: 'Notification Update' },
] as const;

const Inbox = () => {
  const { activeTabIndex } = useParams<'Notification'>();
  const [index, setIndex] = useState(0);
  useEffect(() => {
    if (activeTabIndex !== 1 && activeTabIndex !== 2) return;
    const timer = setTimeout(() => setIndex(activeTabIndex), 500);
    return () => clearTimeout(timer);
  }, [activeTabIndex]);

  const choose = (next: number) => {
    setIndex(next);
    trackMixpanelPage(TABS[next]!.page);
  };
  return (
    <TopTabView
      availableRoutes={TABS.map((tab) => ({ ...tab, title: translate(tab.titleKey) }))}
      controlIndex={index}
      indexChangeCallback={choose}
      renderScene={({ route }) => <NotificationScreen isCase={route.isCase} />}
    />
  );
};

export default Inbox;
