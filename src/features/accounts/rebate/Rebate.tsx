import { getTermsConditionData } from '@/services/api/content';
import { useLoad } from '@/services/hooks';
import { BaseLoader } from '@/ui/states/BaseLoader';
import { LoadFailed } from '@/ui/states/LoadFailed';
import { TopTabView } from '@/ui/tabs/TopTabView';
import { WebPage } from '@/ui/page/WebPage';
import { MyRebate } from './MyRebate';

const TABS = [
  { key: 'myRebate', title: 'Rebate Saya' },
  { key: 'termsCondition', title: 'Syarat & Ketentuan' },
];

/** The rebates on the client's own trades, with the programme's terms in a second tab. */
const Rebate = () => (
  <TopTabView
    availableRoutes={TABS}
    renderScene={({ route }) => (route.key === 'myRebate' ? <MyRebate /> : <TermsCondition />)}
  />
);

export default Rebate;

const TermsCondition = () => {
  const { state, data, reload } = useLoad(getTermsConditionData);
  if (state === 'loading') return <BaseLoader />;
  return data?.url ? (
    <WebPage address={data.url} title="Syarat & Ketentuan" />
  ) : (
    <LoadFailed onRetry={reload} />
  );
};
