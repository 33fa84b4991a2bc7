import { useState } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { LotInput } from '@/features/trade/shared/LotInput';
import { firstLot, refuseLot } from '@/features/trade/shared/lots';
import type { Decimal, Side } from '@/model/trade';
import { store } from '@/store';
import { translate } from '@/texts';
import { Button } from '@/ui/buttons/Button';
import { LoadingPlaceholder, LoadingPlaceholderContainer } from '@/ui/states/LoadingPlaceholder';
import { createUseStyles } from '@/ui/styles';
import { theme } from '@/ui/theme';

interface Props {
  onTrade: (side: Side, lot: number) => void;
  /** The side whose order is under way. */
  busySide?: string;
  isLandscape?: boolean;
  rootStyle?: StyleProp<ViewStyle>;
}

/** The quick-trade bar: sell, the lot, buy. */
export const FloatingBuy = ({ onTrade, busySide, isLandscape, rootStyle }: Props) => {
  const styles = useStyles();
  const [lot, setLot] = useState<Decimal>(() => firstLot(store.getState()));
  const hasLot = Number(lot) > 0;
  const height = isLandscape ? styles.low : styles.high;

  const button = (side: Side) => (
    <Button
      noGradient
      label={translate(`${side}-v2`)}
      isSubmitting={busySide === side}
      disabled={!hasLot || Boolean(busySide)}
      onPress={() => refuseLot(lot) || onTrade(side, Number(lot))}
      rootStyle={[styles.button, height, !hasLot && styles.disabled]}
      style={styles[side]}
    />
  );
  return (
    <View style={[styles.bar, isLandscape && styles.compact, rootStyle]}>
      {button('sell')}
      <LotInput
        darkMode
        name="Lot"
        value={lot}
        onValueChange={setLot}
        rootStyle={styles.lot}
        frameStyle={height}
        error=""
      />
      {button('buy')}
    </View>
  );
};

/** The bar's skeleton in the landscape header. */
export const FloatingComponent = () => {
  const styles = useStyles();
  return (
    <LoadingPlaceholderContainer style={styles.compact}>
      <LoadingPlaceholder shape="RECTANGLE" style={[styles.placeholder, styles.low]} />
    </LoadingPlaceholderContainer>
  );
};

const useStyles = createUseStyles(({ nz }) => ({
  bar: { flexDirection: 'row', gap: nz(8) },
  compact: { width: nz(300) },
  high: { height: nz(44) },
  low: { height: nz(32) },
  button: { flex: 1, width: 'auto' },
  disabled: { opacity: 0.5 },
  sell: { borderRadius: nz(8), backgroundColor: theme.red1 },
  buy: { borderRadius: nz(8), backgroundColor: theme.blue1 },
  lot: { flex: 3 },
  placeholder: { width: '100%', marginTop: 0, borderRadius: nz(8) },
}));
