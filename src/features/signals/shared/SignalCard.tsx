import { useState } from 'react';
import { View } from 'react-native';
import type { TradingSignal } from '@/model/signals';
import { store } from '@/store';
import { setZoomimageModal } from '@/store/general';
import { translate } from '@/texts';
import { Button } from '@/ui/buttons/Button';
import { IconButton } from '@/ui/buttons/IconButton';
import { Icon } from '@/ui/Icon';
import { Label } from '@/ui/Label';
import { Pressable } from '@/ui/Pressable';
import { useSizes } from '@/ui/sizes';
import { createUseStyles } from '@/ui/styles';
import { SvgImage } from '@/ui/images/SvgImage';
import { theme } from '@/ui/theme';
import { PAGE_ELEMENT } from '@/ui/tours';
import { useLayoutElement } from '@/ui/useLayoutElement';
import { signalLook } from '../signalLook';

interface SignalCardProps {
  item: TradingSignal;
  /** On the product's own page, where its name is known and the signal's chart is open at first. */
  overview?: boolean;
  /** The button executes the signal, so an expired one disables it. */
  executes?: boolean;
  onPress: () => void;
  /** Without it, a press on the product folds the chart like the rest of the card. */
  onProductPress?: () => void;
}

/** A signal with its levels, its chart to unfold, and a button. */
export const SignalCard = ({
  item,
  overview = false,
  executes = false,
  onPress,
  onProductPress,
}: SignalCardProps) => {
  const styles = useStyles();
  const { wp } = useSizes();
  const chartElement = useLayoutElement(overview ? PAGE_ELEMENT.signalChart : undefined);
  const look = signalLook(item, executes ? 'Eksekusi' : 'Potensi');
  const { image_chart: chart, is_expired: isExpired } = item;
  const [isOpen, setOpen] = useState(overview);
  const toggle = () => setOpen(!isOpen);
  const chevron = isOpen ? 'chevron-up' : 'chevron-down';
  const zoom = () =>
    store.dispatch(setZoomimageModal({ visible: true, img: chart, grayMode: isExpired, height: wp(300) }));
  const levels = [
    [translate('take-profit'), item.target_profit],
    [translate('stop-loss'), item.stop_loss],
    ['Sumber', item.source],
  ];
  return (
    <View testID="signal" style={[styles.card, { backgroundColor: theme[look.background] }]}>
      {!overview && (
        <View style={styles.row}>
          <Pressable
            role="button"
            disabled={!onProductPress && !chart}
            hitSlop={6}
            onPress={onProductPress ?? toggle}
            style={[styles.row, styles.product]}
          >
            <SvgImage fullUri={item.image} {...styles.logo} />
            <Label bold color="dark1">
              {item.product_name}
            </Label>
          </Pressable>
          {!!chart && (
            <IconButton
              icon={chevron}
              name={isOpen ? 'Tutup grafik' : 'Lihat grafik'}
              size={16}
              onPress={toggle}
            />
          )}
        </View>
      )}
      <Pressable
        role="button"
        aria-expanded={chart ? isOpen : undefined}
        disabled={!chart}
        onPress={toggle}
        style={[styles.levels, overview && styles.besideChevron]}
      >
        {levels.map(([name, value], index) => (
          <View key={name} style={index === 2 && [styles.source, !overview && styles.listedSource]}>
            <Label tight size={overview ? 10 : 9}>
              {name}
            </Label>
            <Label bold tabular size={overview ? 12 : 10} color={look.text}>
              {value || '-'}
            </Label>
          </View>
        ))}
        {!!chart && overview && (
          <View style={styles.chevron}>
            <Icon name={chevron} size={16} />
          </View>
        )}
      </Pressable>
      {!!chart && isOpen && (
        <Pressable
          {...chartElement}
          role="button"
          aria-label="Perbesar grafik"
          onPress={zoom}
          style={isExpired && styles.grey}
        >
          <SvgImage fullUri={chart} style={[styles.chart, !overview && styles.smallChart]} />
        </Pressable>
      )}
      <Button
        noGradient
        label={look.label}
        disabled={executes && isExpired}
        rootStyle={styles.button}
        style={{ backgroundColor: theme[look.button] }}
        labelStyle={{ color: theme[look.buttonText] }}
        onPress={onPress}
      />
    </View>
  );
};

const useStyles = createUseStyles(({ nz, wp }) => ({
  card: { width: '100%', gap: wp(10), padding: wp(12), borderRadius: wp(8) },
  product: { flex: 1 },
  logo: { width: wp(39), height: wp(30) },
  row: { flexDirection: 'row', alignItems: 'center', gap: wp(10) },
  levels: { flexDirection: 'row', justifyContent: 'space-between', gap: wp(11) },
  besideChevron: { paddingRight: wp(28) },
  /** The only column that may take two lines. */
  source: { flexShrink: 1 },
  /** As wide as the longest name, so that the columns of a list's cards line up. */
  listedSource: { flexBasis: 8.4 * nz(10) },
  chevron: { position: 'absolute', top: 0, right: 0 },
  chart: { width: '100%', height: wp(220), borderRadius: wp(6), backgroundColor: theme.white },
  smallChart: { height: wp(185) },
  grey: { filter: 'grayscale(1)' },
  button: { height: wp(40) },
}));
