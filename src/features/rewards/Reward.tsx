import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { BRAZE_LOGS, brazeLog, trackMixpanelPage, trackScreenView } from '@/services/analytics';
import { getSiteProfile } from '@/services/api/user';
import { useLoad, useOnFocus } from '@/services/hooks';
import { navigate, useParams } from '@/services/navigation';
import { tracks } from '@/services/navigation/tracks';
import { store } from '@/store';
import { openTutorialScreen } from '@/store/general';
import { setSiteProfile } from '@/store/session';
import { translate } from '@/texts';
import { TopTabView } from '@/ui/tabs/TopTabView';
import { theme } from '@/ui/theme';
import { hasDoneTutorial } from '@/ui/tours';
import { useHeader } from '@/ui/page/useHeader';
import { RewardGallery } from './gallery/RewardGallery';
import { PointHistory } from './history/PointHistory';
import { RedeemHistory } from './history/RedeemHistory';

const TABS = [
  {
    key: 'gallery',
    title: translate('gallery'),
    Scene: RewardGallery,
    page: 'Rewards',
    property: 'Reward Category',
    track: tracks.rewardGallery,
  },
  {
    key: 'pointHistory',
    title: translate('point-history'),
    Scene: PointHistory,
    page: 'Rewards Poin History',
    property: 'Sort by',
    track: tracks.rewardHistory,
  },
  {
    key: 'redeem-history',
    title: translate('redeem-history'),
    Scene: RedeemHistory,
    page: 'Rewards Redeem History',
    property: 'Sort by',
    track: tracks.rewardRedeemHistory,
  },
];
type Tab = (typeof TABS)[number];

const FIRST_CHOICES = ['Travel', 'This Month', 'This Month'];
const HEADER = { backFunction: () => navigate('Dashboard') };

const reportChoice = ({ page, property }: Tab, choice?: string) =>
  void trackMixpanelPage(page, { [property]: choice });
const reportTab = (index: number, choices: string[]) => {
  reportChoice(TABS[index]!, choices[index]);
  trackScreenView(TABS[index]!.track);
};

/** The client's points: what they can buy, where they came from and where they went. */
const Reward = () => {
  const { activeTabIndex } = useParams<'reward'>();
  useHeader(HEADER);
  const profile = useLoad(getSiteProfile, {}, { perAccount: false }).data?.total_account;
  useEffect(() => {
    if (profile) store.dispatch(setSiteProfile(profile));
  }, [profile]);
  useEffect(() => {
    brazeLog(BRAZE_LOGS.rewardApp);
    if (!hasDoneTutorial('REWARDS_TOUR')) store.dispatch(openTutorialScreen('REWARDS_TOUR'));
  }, []);
  // Counted here, since each tab is also focused again whenever the user switches tabs.
  const [returns, setReturns] = useState(0);
  useOnFocus((isReturn) => {
    if (isReturn) setReturns(returns + 1);
    reportTab(0, FIRST_CHOICES);
  });

  // The chip last pressed on each tab, for analytics.
  const choices = useRef([...FIRST_CHOICES]);
  const choose = (tab: Tab, choice: string) => {
    choices.current[TABS.indexOf(tab)] = choice;
    reportChoice(tab, choice);
  };
  return (
    <TopTabView
      availableRoutes={TABS}
      initialIndex={activeTabIndex}
      renderScene={({ route }) => (
        <View style={styles.scene}>
          <route.Scene returns={returns} onChoose={(choice) => choose(route, choice)} />
        </View>
      )}
      indexChangeCallback={(index) => reportTab(index, choices.current)}
    />
  );
};

const styles = StyleSheet.create({ scene: { flex: 1, backgroundColor: theme.lightGrey1 } });

export default Reward;
