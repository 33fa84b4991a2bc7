import { useState } from 'react';
import { View } from 'react-native';
import type { TradingSignal } from '@/model/signals';
import { store } from '@/store';
import { openTutorialScreen, setZoomimageModal } from '@/store/general';
import { translate } from '@/texts';
import { Button } from '@/ui/buttons/Button';
import { Icon } from '@/ui/Icon';
import { Label } from '@/ui/Label';
import { Pressable } from '@/ui/Pressable';
import { wp } from '@/ui/sizes';
import { createUseStyles } from '@/ui/styles';
import { SvgImage } from '@/ui/images/SvgImage';
import { theme } from '@/ui/theme';
import { hasDoneTutorial } from '@/ui/tours';
import { signalLook } from './signalLook';

/** Shows how an order is changed on the chart. */
const TOUR = 'EDIT_CHART_TUTORIAL_SIGNAL';

interface SymbolSignalCardProps {
  item: TradingSignal;
  /** On the product's own page, where its name is known and the signal's chart is open at first. */
  overview?: boolean;
  /** Takes the user to the chart, where the order is prepared. */
  onExecute: () => void;
}

/** An analyst's advice, ready to be followed. */
export const SymbolSignalCard = ({ item, overview = false, onExecute }: SymbolSignalCardProps) => {
  const styles = useStyles();
  const look = signalLook(item);
  const { image_chart: chart, is_expired: isExpired } = item;
  const [isOpen, setOpen] = useState(overview);
  const zoom = () =>
    store.dispatch(setZoomimageModal({ visible: true, img: chart, grayMode: isExpired, height: wp(300) }));
  const execute = () => {
    onExecute();
    if (!hasDoneTutorial(TOUR)) store.dispatch(openTutorialScreen(TOUR));
  };
  const levels = [
    [translate('take-profit'), item.target_profit],
    [translate('stop-loss'), item.stop_loss],
    ['Sumber', item.source],
  ];
  return (
    <View testID="signal" style={[styles.card, { backgroundColor: theme[look.background] }]}>
      <Pressable
        role="button"
        aria-expanded={chart ? isOpen : undefined}
        disabled={!chart}
        onPress={() => setOpen(!isOpen)}
        style={styles.top}
      >
        {!overview && (
          <View style={styles.product}>
            <SvgImage fullUri={item.image} width={wp(39)} height={wp(47)} />
            <Label bold color="dark1">
              {item.product_name}
            </Label>
          </View>
        )}
        <View style={styles.levels}>
          {levels.map(([name, value], index) => (
            <View key={name} style={index === 2 && styles.source}>
              <Label size={10}>{name}</Label>
              <Label bold tabular color={look.text}>
                {value}
              </Label>
            </View>
          ))}
        </View>
        {!!chart && (
          <View style={styles.chevron}>
            <Icon name={isOpen ? 'chevron-up' : 'chevron-down'} size={wp(16)} />
          </View>
        )}
      </Pressable>
      {!!chart && isOpen && (
        <Pressable role="button" aria-label="Perbesar grafik" onPress={zoom} style={isExpired && styles.grey}>
          <SvgImage fullUri={chart} style={styles.chart} />
        </Pressable>
      )}
      <Button
        noGradient
        label={look.label}
        disabled={isExpired}
        rootStyle={styles.button}
        style={{ backgroundColor: theme[look.button] }}
        labelStyle={{ color: theme[look.buttonText] }}
        onPress={execute}
      />
    </View>
  );
};

const useStyles = createUseStyles(() => ({
  card: { width: '100%', gap: wp(10), padding: wp(12), borderRadius: wp(8) },
  top: { gap: wp(8) },
  product: { flexDirection: 'row', alignItems: 'center', gap: wp(10) },
  levels: { flexDirection: 'row', gap: wp(14) },
  /** The one that may take two lines. */
  source: { flexShrink: 1 },
  chevron: { position: 'absolute', top: 0, right: 0 },
  chart: { width: '100%', height: wp(220), borderRadius: wp(6), backgroundColor: theme.white },
  grey: { filter: 'grayscale(1)' },
  button: { height: wp(40) },
}));
