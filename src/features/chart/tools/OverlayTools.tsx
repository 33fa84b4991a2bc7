import { useState } from 'react';
import { type PressableProps, View } from 'react-native';
import { store, useAppSelector } from '@/store';
import { setOneClickTradeOverhaul } from '@/store/general';
import { filterCurrentAccountOCT } from '@/store/productFinder';
import { Icon, type IconName } from '@/ui/Icon';
import { Label } from '@/ui/Label';
import { Pressable } from '@/ui/Pressable';
import { useSizes } from '@/ui/sizes';
import { createUseStyles } from '@/ui/styles';
import { theme } from '@/ui/theme';
import { PAGE_ELEMENT } from '@/ui/tours';
import { useLayoutElement } from '@/ui/useLayoutElement';
import { usePalette } from '../palette';
import { trackChartMixpanel } from '../reports';
import { isOneClickSelector } from '../saved/preferences';
import { useSelected } from '../state';
import { AgreementBottomSheet } from './AgreementBottomSheet';
import type { ToolsProps } from './ToolBar';

/** The buttons over the chart's upper left corner. Like those of the chart page, they have fixed sizes. */
export const OverlayTools = ({ session, onOpenMenu }: ToolsProps) => {
  const styles = useStyles();
  const { trading } = session;
  const { hasShapes, hidden, hideTools } = useSelected(session.state, (state) => state);
  const offersAllLevels = useSelected(trading.state, ({ isSingledOut, sheet }) => isSingledOut && !sheet);
  return (
    <View style={[styles.row, styles.overlay, hideTools && styles.gone]}>
      {hasShapes && (
        <Chip aria-label="Hapus drawing dan indikator" icon="trash" onPress={() => onOpenMenu('delete')} />
      )}
      {hasShapes && (
        <Chip
          aria-label={`${hidden ? 'Tampilkan' : 'Sembunyikan'} drawing dan indikator`}
          icon={hidden ? 'eye-off' : 'eye'}
          onPress={() => (hidden ? session.onShowShapes() : onOpenMenu('hide'))}
        />
      )}
      {offersAllLevels && <Chip label="LIHAT SEMUA TP/SL" onPress={trading.setShowAllSlTp} />}
    </View>
  );
};

/** The theme and one-click trading. They stand under the chart, where they cover no indicator. */
export const ChartSwitches = ({ session }: Pick<ToolsProps, 'session'>) => {
  const styles = useStyles();
  const { isDark } = usePalette();
  const { page, hideTools } = useSelected(session.state, (state) => state);
  return (
    <View style={[styles.row, hideTools && styles.gone]}>
      <Chip
        aria-label={isDark ? 'Mode Terang' : 'Mode Malam'}
        icon={isDark ? 'sun' : 'moon'}
        disabled={page !== 'ready'}
        onPress={session.changeTheme}
      />
      <OneClickSwitch session={session} />
    </View>
  );
};

const OneClickSwitch = ({ session: { state } }: Pick<ToolsProps, 'session'>) => {
  const styles = useStyles();
  const layoutElement = useLayoutElement(PAGE_ELEMENT.oneClickSwitch);
  const isOn = useAppSelector(isOneClickSelector);
  const [isAsking, setAsking] = useState(false);

  const switchOneTrade = () => {
    const [entry] = filterCurrentAccountOCT(store.getState().generalReducer.currentSettings.list_account_oct);
    if (isOn || state.get().hasAgreed || entry?.is_agree)
      return store.dispatch(setOneClickTradeOverhaul({ isActive: !isOn }));
    trackChartMixpanel('Product Detail Overview One Click Trading Agreement');
    return setAsking(true);
  };
  return (
    <View {...layoutElement}>
      <Chip
        role="switch"
        aria-label="One Click Trading"
        aria-checked={isOn}
        icon="zap"
        label={isOn ? 'ON' : 'OFF'}
        style={isOn && styles.on}
        onPress={switchOneTrade}
      />
      <AgreementBottomSheet
        visible={isAsking}
        onAgreed={() => state.set({ hasAgreed: true })}
        onClose={() => setAsking(false)}
      />
    </View>
  );
};

interface ChipProps extends Omit<PressableProps, 'style'> {
  icon?: IconName;
  label?: string;
  style?: object | false;
}

const Chip = ({ icon, label, style, ...touchable }: ChipProps) => {
  const styles = useStyles();
  const { sp } = useSizes();
  return (
    <Pressable
      role="button"
      hitSlop={4}
      {...touchable}
      style={({ pressed }) => [styles.chip, style, (pressed || touchable.disabled) && styles.faded]}
    >
      {/* Undoes the icon's scaling: like the chart page, these buttons keep their size in pixels. */}
      {icon && <Icon name={icon} size={16 / sp(1)} color={theme.white} />}
      {!!label && (
        <Label bold tight center color="white" style={styles.label}>
          {label}
        </Label>
      )}
    </Pressable>
  );
};

const useStyles = createUseStyles(() => ({
  row: { flexDirection: 'row', gap: 5, pointerEvents: 'box-none' },
  overlay: { position: 'absolute', top: 6, left: 8 },
  gone: { display: 'none' },
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    height: 32,
    paddingHorizontal: 7,
    borderRadius: 8,
    backgroundColor: 'rgba(54, 69, 86, 0.88)',
  },
  /** A long label takes two lines, to leave room for the candle's prices beside it. */
  label: { maxWidth: 74, fontSize: 9, lineHeight: 13 },
  on: { backgroundColor: theme.greenDemo },
  faded: { opacity: 0.55 },
}));
