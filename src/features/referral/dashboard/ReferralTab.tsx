import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CLIENT_PATH } from '@/config/settings';
import type { ReferralData } from '@/model/referral';
import { trackMixpanelPage, trackScreenView } from '@/services/analytics';
import { useOnFocus } from '@/services/hooks';
import { useParams } from '@/services/navigation';
import { tracks } from '@/services/navigation/tracks';
import { TopTabView } from '@/ui/tabs/TopTabView';
import { theme } from '@/ui/theme';
import { WebPage } from '@/ui/WebPage';
import { Commision } from './lists/Commision';
import { MyClient } from './lists/MyClient';
import { MyLeads } from './lists/MyLeads';
import { SubReferral } from './lists/SubReferral';
import { ReferralDashboardTab } from './overview/ReferralDashboardTab';
import { DetailInfoBottomSheet } from './parts/DataNotice';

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

const shownTabs = (isGold: boolean, record?: ReferralData) => {
  const isShown: ByTab<boolean> = {
    myclient: record?.is_show_widget_client?.visible,
    subreferral: isGold,
    lead: record?.is_show_widget_leads?.visible,
    commision: record?.is_show_widget_commission?.visible,
  };
  return TABS.filter(({ key }) => isShown[key] !== false);
};

/** The partner's dashboard. Each tab loads its own data. */
export default function ReferralTab() {
  const { isShowSubReferralTab, referralData, activeTabIndex } = useParams<'Referral'>();
  const refType = isShowSubReferralTab === true ? 'gold' : 'silver';
  const [tabs] = useState(() => shownTabs(refType === 'gold', referralData));
  const analytics = useTabAnalytics(refType);

  // A list starts anew each time its tab is selected; only its sort order stays.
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
    dashboard: <ReferralDashboardTab refType={refType} refData={referralData} onLoad={analytics.onLoad} />,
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
}

/** The first tab's page is reported once it has loaded, as that tells the partner's status. */
const useTabAnalytics = (refType: string) => {
  const selected = useRef<Tab>(TABS[0]);
  const status = useRef('');
  const awaitsLoad = useRef(true);
  const trackPage = ({ page }: Tab) =>
    trackMixpanelPage(page, { 'Referral Type': refType, 'Referral Status': status.current });
  const trackView = () => {
    if (selected.current.view) trackScreenView(selected.current.view);
  };
  useOnFocus(trackView);

  return {
    onSelect: (tab: Tab) => {
      selected.current = tab;
      if (tab.key === 'dashboard') awaitsLoad.current = true;
      else trackPage(tab);
      trackView();
    },
    onLoad: ({ active }: ReferralData) => {
      status.current = active === 0 ? 'Deactivated' : 'Active';
      if (awaitsLoad.current) trackPage(TABS[0]);
      awaitsLoad.current = false;
    },
  };
};

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: theme.lightGrey1 } });
