import { useState } from 'react';
import { View } from 'react-native';
import type { TradingSignal } from '@/model/signals';
import { trackMixpanelPage } from '@/services/analytics';
import { getTradingSignal } from '@/services/api/markets';
import { useDidUpdateEffect, useLoad } from '@/services/hooks';
import { store, useAppSelector } from '@/store';
import { setZoomimageModal } from '@/store/general';
import { PagedList } from '@/ui/lists/PagedList';
import { NoResultContent } from '@/ui/states/NoResultContent';
import { createUseStyles } from '@/ui/styles';
import { IntroRow } from './IntroRow';
import { NewSignalsButton } from './NewSignalsButton';
import { CHART_TAB, openSignal } from './openSignal';
import { AllSignalLoading } from './shared/AllSignalLoading';
import { asOnePage } from '@/services/hooks/asOnePage';
import { DatedRow } from '@/ui/lists/DatedRow';
import { SignalCard } from './shared/SignalCard';
import { SignalSourceInfoSheet } from './SignalSourceInfoSheet';
import { SliderSignal } from './SliderSignal';
import { analyticsName, type SignalSource } from './sources';

export const reportSource = (source: SignalSource) =>
  trackMixpanelPage('Signal', { 'Signal Source': analyticsName(source) });

interface SignalListProps {
  source: SignalSource;
  setSource: (source: SignalSource) => void;
  /** New signals have been announced. */
  refreshShow: boolean;
  setRefreshShow: (isShown: boolean) => void;
}

/** The current signals of a source. */
export const SignalList = ({ source, setSource, refreshShow, setRefreshShow }: SignalListProps) => {
  const styles = useStyles();
  const list = asOnePage(useLoad(getTradingSignal, { source_id: source.id }));
  const [isExplained, setExplained] = useState(false);

  const token = useAppSelector(({ generalReducer }) => generalReducer.refreshSignalToken);
  useDidUpdateEffect(() => setRefreshShow(true), [token]);
  const reload = () => {
    setRefreshShow(false);
    list.reload();
  };

  // Unlike a pull to refresh, the prompt for new signals starts the list over, with its skeleton.
  const [isRenewing, setRenewing] = useState(false);
  if (isRenewing && list.state !== 'loading') setRenewing(false);
  const renew = () => {
    reload();
    setRenewing(true);
    store.dispatch(setZoomimageModal({ visible: false }));
  };
  useDidUpdateEffect(() => reportSource(source), [source, isRenewing]);

  return (
    <>
      <SliderSignal current={source} onChoose={setSource} />
      <View style={styles.list}>
        <PagedList
          key={`${source.id} ${isRenewing}`}
          list={{ ...list, items: isRenewing ? [] : list.items, reload }}
          header={
            <View style={styles.intro}>
              <IntroRow
                icon={source.icon}
                text={source.summary}
                onPress={source.about && (() => setExplained(true))}
              />
            </View>
          }
          renderItem={({ item, index }) => (
            <SignalLog key={item.article_id} item={item} isLast={index === list.items.length - 1} />
          )}
          skeleton={<AllSignalLoading />}
          empty={<NoResultContent image="signalIndex" title="Belum Ada Signal Terbaru" />}
        />
        {refreshShow && <NewSignalsButton onPress={renew} style={styles.prompt} />}
      </View>
      <SignalSourceInfoSheet source={source} visible={isExplained} closeModal={() => setExplained(false)} />
    </>
  );
};

const SignalLog = ({ item, isLast }: { item: TradingSignal; isLast: boolean }) => (
  <DatedRow period={item.period} isLast={isLast}>
    <SignalCard
      item={item}
      onPress={() => openSignal(item)}
      onProductPress={() => openSignal(item, { activeTabIndex: CHART_TAB })}
    />
  </DatedRow>
);

const useStyles = createUseStyles(({ wp }) => ({
  list: { flex: 1 },
  intro: { marginHorizontal: -wp(20), marginBottom: wp(14) },
  prompt: {
    position: 'absolute',
    top: wp(8),
    alignSelf: 'center',
    width: wp(260),
    borderRadius: wp(20),
    boxShadow: '0 2px 6px rgba(37, 48, 60, 0.2)',
  },
}));
