import { useParams } from '@/services/navigation';
import { tracks } from '@/services/navigation/tracks';
import { MoneyTabs, useMoneyTabs, type MoneyTab } from '../shared/MoneyTabs';
import { WithDrawCreate } from './WithDrawCreate';
import { WithDrawHistory } from './WithDrawHistory';

const TABS: [MoneyTab, MoneyTab] = [
  { key: 'request', title: 'Tarik Dana', page: 'Withdrawal', screenView: tracks.requestWd },
  { key: 'history', title: 'Riwayat', page: 'Withdrawal History', screenView: tracks.historywd },
];

const WithDraw = () => {
  const { activeTabIndex, screenToken } = useParams<'WithDraw'>();
  const tabs = useMoneyTabs(TABS, activeTabIndex, screenToken);
  return (
    <MoneyTabs
      {...tabs}
      form={<WithDrawCreate key={tabs.formVisit} />}
      history={<WithDrawHistory controlIndex={tabs.index} />}
    />
  );
};

export default WithDraw;
