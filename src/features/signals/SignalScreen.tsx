import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { BRAZE_LOGS, brazeLog, trackScreenView } from '@/services/analytics';
import { getTooltipSignalPerformances } from '@/services/api/markets';
import { useLoad, useTimeout } from '@/services/hooks';
import { useParams } from '@/services/navigation';
import { tracks } from '@/services/navigation/tracks';
import { store } from '@/store';
import { openTutorialScreen } from '@/store/general';
import { translate } from '@/texts';
import { HelpHtml, HelpSheet } from '@/ui/sheets/HelpSheet';
import { NotLoaded } from '@/ui/states/NotLoaded';
import { TopTabBar } from '@/ui/tabs/TopTabBar';
import { theme } from '@/ui/theme';
import { hasDoneTutorial, PAGE_ELEMENT } from '@/ui/tours';
import { FIRST_FILTER } from './HeaderPerformanceSignal';
import { PeformanceScreen } from './PeformanceScreen';
import { RowsLoading } from './RowsLoading';
import { reportSource, SignalList } from './SignalList';
import { ALL_SOURCES, type SignalSource } from './sources';

const TITLES = [translate('all-signals'), translate('signal-performance')];
const SWITCH_DELAY_MS = 500;

const reportListTab = (source: SignalSource) => {
  reportSource(source);
  trackScreenView(tracks.AllSignals);
  brazeLog(BRAZE_LOGS.allSignal);
};

/** The signals and their past performance. A tab loads each time it is shown; its choices are kept here. */
const SignalScreen = () => {
  const params = useParams<'SignalScreen'>();
  const navigation = useNavigation();
  const [tab, setTab] = useState(0);
  const [source, setSource] = useState(ALL_SOURCES);
  const [filter, setFilter] = useState(FIRST_FILTER);
  const [refreshShow, setRefreshShow] = useState(false);
  const [isExplained, setExplained] = useState(false);
  const help = useLoad(getTooltipSignalPerformances);
  const helpText = help.data?.attributes?.static_content?.data?.[0]?.content;

  useEffect(() => {
    reportListTab(ALL_SOURCES);
    if (!hasDoneTutorial('SIGNAL_TOUR')) store.dispatch(openTutorialScreen('SIGNAL_TOUR'));
  }, []);
  useEffect(() => navigation.addListener('blur', () => setRefreshShow(false)), [navigation]);
  useTimeout(() => setTab(1), params.activeTabIndex ? SWITCH_DELAY_MS : null, params.activeTabIndex);

  const choose = (index: number) => {
    if (index === 0) reportListTab(source);
    else trackScreenView(tracks.SignalPerformance);
    setTab(index);
  };
  return (
    <View style={styles.page}>
      <TopTabBar
        element={PAGE_ELEMENT.signalTabs}
        titles={TITLES}
        index={tab}
        onChoose={choose}
        tabStyle={styles.tab}
      />
      {tab === 0 ? (
        <SignalList
          source={source}
          setSource={setSource}
          refreshShow={refreshShow}
          setRefreshShow={setRefreshShow}
        />
      ) : (
        <PeformanceScreen
          filter={filter}
          setFilter={setFilter}
          isFromHome={params.source === 'performaSignal'}
          onExplain={() => setExplained(true)}
        />
      )}
      <HelpSheet visible={isExplained} name="Performa Signal" onClose={() => setExplained(false)}>
        {helpText ? (
          <HelpHtml source={helpText} />
        ) : help.state === 'loading' ? (
          <RowsLoading count={4} height={32} />
        ) : (
          <NotLoaded onRetry={help.reload} />
        )}
      </HelpSheet>
    </View>
  );
};

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: theme.white }, tab: { flexBasis: 0 } });

export default SignalScreen;
