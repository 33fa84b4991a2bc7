import { useParams } from '@/services/navigation';
import { MoneyTabs, useMoneyTabs, type MoneyTab } from '../shared/MoneyTabs';
import { OverBookCreate } from './OverBookCreate';
import { OverBookHistory } from './OverBookHistory';

const TABS: [MoneyTab, MoneyTab] = [
  { key: 'create', title: 'Overbook', page: 'Overbook' },
  { key: 'history', title: 'Riwayat', page: 'Overbook History' },
];

const OverBook = () => {
  const { activeTabIndex, screenToken } = useParams<'OverBook'>();
  const tabs = useMoneyTabs(TABS, activeTabIndex, screenToken);
  return (
    <MoneyTabs
      {...tabs}
      form={<OverBookCreate key={tabs.formVisit} />}
      history={<OverBookHistory controlIndex={tabs.index} />}
    />
  );
};

export default OverBook;
