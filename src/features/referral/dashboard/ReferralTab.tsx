import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CLIENT_PATH } from '@/config/settings';
import type { ReferralData } from '@/model/referral';
import { trackMixpanelPage, trackScreenView } from '@/services/analytics';
import { useOnFocus } from '@/services/hooks';
import { useParams } from '@/services/navigation';
import { tracks } from '@/services/navigation/tracks';
import { BaseLoader } from '@/ui/states/BaseLoader';
import { LoadFailed } from '@/ui/states/LoadFailed';
import { TopTabView } from '@/ui/tabs/TopTabView';
import { theme } from '@/ui/theme';
import { WebPage } from '@/ui/page/WebPage';
import { Commision } from './lists/Commision';
import { MyClient } from './lists/MyClient';
import { MyLeads } from './lists/MyLeads';
import { SubReferral } from './lists/SubReferral';
import { ReferralDashboardTab } from './overview/ReferralDashboardTab';
import { type Overview, useOverview } from './overview/useOverview';
import { DetailInfoBottomSheet } from './parts/DataNotice';
import { isGoldTier } from './parts/tier';

const TABS = [
  { key: 'dashboard', title: 'Dashboard', page: 'Referral Dashboard', view: tracks.referralDashboard },
  { key: 'myclient', title: 'Klien Saya', page: 'Referral Client', view: tracks.referralMyclients },
  {
    key: 'subreferral',
    title: 'Sub-Referral',
    page: 'Referral Subreferral',
    view: tracks.referralSubReferral,
  },
  { key: 'lead', title: 'Leads', page: 'Referral Leads', view: tracks.referralMyLeads },
  { key: 'commision', title: 'Komisi', page: 'Referral Commission', view: tracks.referralCommission },
  { key: 'info', title: 'Info', page: 'Referral Info', view: undefined },
] as const;

type Tab = (typeof TABS)[number];
type ByTab<Value> = Partial<Record<Tab['key'], Value>>;

const SWITCH_DELAY_MS = 500;

const shownTabs = (isGold: boolean, record: ReferralData) => {
  const isShown: ByTab<boolean> = {
    myclient: record.is_show_widget_client?.visible,
    subreferral: isGold,
    lead: record.is_show_widget_leads?.visible,
    commision: record.is_show_widget_commission?.visible,
  };
  return TABS.filter(({ key }) => isShown[key] !== false);
};

/** The partner's dashboard. When a link opens it without parameters, the partner's record picks the tabs. */
export default function ReferralTab() {
  const { referralData } = useParams<'Referral'>();
  const overview = useOverview();
  const record = referralData ?? overview.data?.record;
  if (record) return <Tabs record={record} overview={overview} />;
  return overview.state === 'loading' ? <BaseLoader /> : <LoadFailed onRetry={overview.reload} />;
}

const Tabs = ({ record, overview }: { record: ReferralData; overview: Overview }) => {
  const { isShowSubReferralTab, referralData, activeTabIndex } = useParams<'Referral'>();
  const refType = (isShowSubReferralTab ?? isGoldTier(record)) ? 'gold' : 'silver';
  const [tabs] = useState(() => shownTabs(refType === 'gold', record));
  const analytics = useTabAnalytics(refType, overview.data?.record);

  // A list resets each time its tab is selected; only its sort order is kept.
  const [selections, setSelections] = useState<ByTab<number>>({});
  const [clientOrder, setClientOrder] = useState('created_date');
  const [leadOrder, setLeadOrder] = useState('created_date');
  const select = (index: number) => {
    const tab = tabs[index]!;
    setSelections({ ...selections, [tab.key]: (selections[tab.key] ?? 0) + 1 });
    analytics.onSelect(tab);
  };

  const [controlIndex, setControlIndex] = useState(0);
  useEffect(() => {
    if (!activeTabIndex || !tabs[activeTabIndex]) return;
    const timer = setTimeout(() => setControlIndex(activeTabIndex), SWITCH_DELAY_MS);
    return () => clearTimeout(timer);
  }, [activeTabIndex, tabs]);

  const scenes = {
    dashboard: <ReferralDashboardTab overview={overview} refType={refType} refData={referralData} />,
    myclient: <MyClient key={selections.myclient} order={clientOrder} onOrderChange={setClientOrder} />,
    subreferral: <SubReferral key={selections.subreferral} />,
    lead: <MyLeads key={selections.lead} order={leadOrder} onOrderChange={setLeadOrder} />,
    commision: <Commision key={selections.commision} />,
    info: <WebPage title="Info Referral" address={`${CLIENT_PATH}/referral-info-4-mobile-view`} />,
  };
  return (
    <View style={styles.page}>
      <TopTabView
        availableRoutes={tabs}
        renderScene={({ route }) => scenes[route.key]}
        indexChangeCallback={select}
        controlIndex={controlIndex}
        scrollEnabled={tabs.length > 3}
      />
      <DetailInfoBottomSheet />
    </View>
  );
};

/** The first tab is reported only once it has loaded, since its data tells the partner's status. */
const useTabAnalytics = (refType: string, loaded?: ReferralData) => {
  const selected = useRef<Tab>(TABS[0]);
  const status = useRef('');
  const awaitsLoad = useRef(true);
  const trackPage = ({ page }: Tab) =>
    trackMixpanelPage(page, { 'Referral Type': refType, 'Referral Status': status.current });
  const trackView = () => {
    if (selected.current.view) trackScreenView(selected.current.view);
  };
  useOnFocus(trackView);

  const onLoad = useEffectEvent(({ active }: ReferralData) => {
    status.current = active === 0 ? 'Deactivated' : 'Active';
    if (awaitsLoad.current) trackPage(TABS[0]);
    awaitsLoad.current = false;
  });
  useEffect(() => {
    if (loaded) onLoad(loaded);
  }, [loaded]);

  return {
    onSelect: (tab: Tab) => {
      selected.current = tab;
      if (tab.key === 'dashboard') awaitsLoad.current = true;
      else trackPage(tab);
      trackView();
    },
  };
};

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: theme.lightGrey1 } });
