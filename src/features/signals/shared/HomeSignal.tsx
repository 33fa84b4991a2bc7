import { useState } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';
import { navigateMetaAccessCheck } from '@/services/guards';
import { navigate } from '@/services/navigation';
import { store, useAppSelector } from '@/store';
import { setZoomimageModal } from '@/store/general';
import { openTooltip } from '@/store/overlays';
import { translate } from '@/texts';
import { Label } from '@/ui/Label';
import { HorizontalScroll } from '@/ui/lists/HorizontalScroll';
import { Section } from '@/ui/page/Section';
import { LoadingPlaceholder, LoadingPlaceholderContainer } from '@/ui/states/LoadingPlaceholder';
import { NotLoaded } from '@/ui/states/NotLoaded';
import { createUseStyles } from '@/ui/styles';
import { theme } from '@/ui/theme';
import { PAGE_ELEMENT } from '@/ui/tours';
import { useLayoutElement } from '@/ui/useLayoutElement';
import { NewSignalsButton } from '../NewSignalsButton';
import { CARD_SIZE, TradeItem } from '../TradeItem';
import type { HomeSignals } from './useHomeSignals';

const SHOWN = 6;

/** Home's row of the latest signals, equally high while it loads. */
export const HomeSignal = ({
  signals,
  rootStyle,
}: {
  signals: HomeSignals;
  rootStyle?: StyleProp<ViewStyle>;
}) => {
  const styles = useStyles();
  const layoutElement = useLayoutElement(PAGE_ELEMENT.signalSlider);
  const { data, state } = signals.latest;
  const help = signals.best.reply?.content_tooltips;

  const token = useAppSelector(({ generalReducer }) => generalReducer.refreshSignalToken);
  const [seenToken, setSeenToken] = useState(token);
  const [isRenewing, setRenewing] = useState(false);
  if (isRenewing && state !== 'loading') setRenewing(false);
  const renew = () => {
    signals.reload();
    setSeenToken(token);
    setRenewing(true);
    store.dispatch(setZoomimageModal({ visible: false }));
  };

  const isLoading = state === 'loading' && (!data || isRenewing);
  const hasSignals = !!data?.length;

  return (
    <View {...layoutElement} style={rootStyle}>
      <Section
        wide
        title={translate('latest-signal')}
        onHelp={help ? () => openTooltip({ dataContent: help }) : undefined}
        link={{
          label: 'Lihat Semua',
          onPress: () => navigateMetaAccessCheck(() => navigate('SignalScreen')),
        }}
      >
        <View style={[styles.slider, (isLoading || hasSignals) && styles.cardHigh]}>
          {isLoading ? (
            <LoadingPlaceholderContainer style={styles.cards}>
              <LoadingPlaceholder loopingCounts={3} style={styles.skeleton} />
            </LoadingPlaceholderContainer>
          ) : hasSignals ? (
            <HorizontalScroll style={styles.row} contentContainerStyle={styles.cards}>
              {data.slice(0, SHOWN).map((item, index) => (
                <TradeItem key={index} item={item} />
              ))}
            </HorizontalScroll>
          ) : (
            <View style={styles.message}>
              {state === 'failed' ? (
                <NotLoaded onRetry={signals.reload} />
              ) : (
                <Label center color="textGrey">
                  Belum ada signal terbaru.
                </Label>
              )}
            </View>
          )}
        </View>
        {token !== seenToken && <NewSignalsButton onPress={renew} style={styles.prompt} />}
      </Section>
    </View>
  );
};

const useStyles = createUseStyles(({ nz, wp }) => ({
  slider: { overflow: 'hidden' },
  cardHigh: { height: nz(CARD_SIZE.height) + 2 * wp(4) },
  row: { flex: 1 },
  /** With room for the outline that shows the keyboard's focus. */
  cards: { flexDirection: 'row', gap: wp(10), paddingVertical: wp(4), paddingHorizontal: wp(20) },
  skeleton: { width: wp(CARD_SIZE.width), height: nz(CARD_SIZE.height), marginTop: 0 },
  message: {
    marginVertical: wp(4),
    marginHorizontal: wp(20),
    paddingVertical: wp(10),
    paddingHorizontal: wp(16),
    borderRadius: wp(10),
    backgroundColor: theme.lightGrey1,
  },
  prompt: { marginTop: wp(8), marginHorizontal: wp(20) },
}));
