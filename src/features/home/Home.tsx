import { useState } from 'react';
import { type LayoutChangeEvent, RefreshControl, ScrollView, type ScrollViewProps, View } from 'react-native';
import { HomeBestPerformingSignal } from '@/features/signals/shared/HomeBestPerformingSignal';
import { HomeSignal } from '@/features/signals/shared/HomeSignal';
import { HomeTopMovers } from '@/features/signals/shared/HomeTopMovers';
import { useNotificationEvents } from '@/services/push/notificationSocket';
import { useAppSelector } from '@/store';
import { brazeProTipsSelector } from '@/store/selectors';
import { Deferred } from '@/ui/Deferred';
import { LoadingPlaceholder, LoadingPlaceholderContainer } from '@/ui/states/LoadingPlaceholder';
import { createUseStyles } from '@/ui/styles';
import { theme } from '@/ui/theme';
import { screenReferences } from '@/ui/tours';
import { Promo5000Reward } from './campaigns/Promo5000Reward';
import { QobChallenge } from './campaigns/QobChallenge';
import { HomeTradingCompetition } from './competition/HomeTradingCompetition';
import { HomeBanner } from './sections/HomeBanner';
import { HomeIntroHeader } from './sections/HomeIntroHeader';
import { NewHomeNews } from './sections/NewHomeNews';
import { ProtipCarousel } from './sections/ProtipCarousel';
import { TradeContainer } from './sections/TradeContainer';
import { useHomeData } from './useHomeData';
import { useHomePrompts, useHomeTour } from './useHomePrompts';

const { homeScroll } = screenReferences;

const Home = () => {
  const styles = useStyles();
  const { signals, promo, news, banners, isLoadingHints, isReady, isRefreshing, handleRefresh } =
    useHomeData();
  const { underSignal, underBenner } = useAppSelector(brazeProTipsSelector);
  const isTour = useHomeTour();
  const hint = useHintInView();
  useHomePrompts();
  useNotificationEvents(handleRefresh);

  return (
    <View style={styles.page}>
      <View style={styles.band} />
      <ScrollView
        ref={homeScroll}
        testID="home_scroll"
        onScroll={hint.onScroll}
        scrollEventThrottle={16}
        contentContainerStyle={styles.content}
        refreshControl={
          <RefreshControl
            refreshing={isRefreshing}
            onRefresh={handleRefresh}
            tintColor={theme.white}
            colors={[theme.white]}
            progressBackgroundColor={theme.dark1}
          />
        }
      >
        <HomeIntroHeader />
        {isReady ? (
          <>
            <View onLayout={hint.onLayout}>
              <TradeContainer subStatusLoading={isLoadingHints} isInView={hint.isInView && !isTour} />
            </View>
            <NewHomeNews news={news} />
            <Deferred>
              <HomeSignal signals={signals} rootStyle={styles.section} />
              {!isTour && (
                <>
                  <HomeBestPerformingSignal signals={signals} />
                  <QobChallenge />
                  <ProtipCarousel data={underSignal} rootStyle={styles.section} />
                  <Promo5000Reward promo={promo} />
                  <HomeTradingCompetition rootStyle={styles.section} />
                </>
              )}
              <HomeTopMovers refreshing={isRefreshing} rootStyle={styles.section} />
              <HomeBanner items={banners} rootStyle={styles.section} />
              {!isTour && underSignal?.length === 0 && (
                <ProtipCarousel data={underBenner} rootStyle={styles.section} />
              )}
            </Deferred>
          </>
        ) : (
          <LoadingPlaceholderContainer style={styles.skeleton}>
            <LoadingPlaceholder
              loopingCounts={3}
              style={styles.block}
              styleLoop={[null, styles.tallBlock, styles.tallBlock]}
            />
          </LoadingPlaceholderContainer>
        )}
      </ScrollView>
    </View>
  );
};

export default Home;

/** The hint lies on the first screen, so it goes out of view only at the top. */
const useHintInView = () => {
  const [bottom, setBottom] = useState(Infinity);
  const [isInView, setInView] = useState(true);
  const onLayout = ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    if (layout.height) setBottom(layout.y + layout.height);
  };
  const onScroll: ScrollViewProps['onScroll'] = ({ nativeEvent }) =>
    setInView(nativeEvent.contentOffset.y < bottom);
  return { isInView, onLayout, onScroll };
};

const useStyles = createUseStyles(({ hp, wp }) => ({
  page: { flex: 1, backgroundColor: theme.lightGrey1 },
  /** Continues the header while the page is pulled down. */
  band: { position: 'absolute', width: '100%', height: hp(300), backgroundColor: theme.dark1 },
  content: { flexGrow: 1, paddingBottom: wp(10), backgroundColor: theme.lightGrey1 },
  section: { marginTop: wp(10) },
  skeleton: { paddingHorizontal: wp(20) },
  block: { width: '100%', height: wp(72), marginTop: wp(10), backgroundColor: theme.inactive },
  tallBlock: { height: wp(120) },
}));
