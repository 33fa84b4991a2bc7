import { useState } from 'react';
import { Keyboard, View } from 'react-native';
import type { Side } from '@/model/trade';
import { useHasPrice, useQuote } from '@/services/live';
import { store, useAppSelector } from '@/store';
import { Label } from '@/ui/Label';
import { Pressable } from '@/ui/Pressable';
import type { Sizes } from '@/ui/sizes';
import { createUseStyles } from '@/ui/styles';
import { PAGE_ELEMENT } from '@/ui/tours';
import { useLayoutElement } from '@/ui/useLayoutElement';
import { firstLot, refuseLot } from '@/features/trade/shared/lots';
import { sideColor } from '../palette';
import { isOneClickSelector } from '../saved/preferences';
import { useSelected } from '../state';
import type { ChartTrading } from '../trading/chartTrading';
import { LOT_WIDTH, QuantityInput } from './QuantityInput';

/** With its margins. */
export const barHeight = ({ nz, wp }: Sizes) => nz(46) + wp(16);

/** SELL and BUY at the live prices. It stays mounted while hidden, to keep its lot. */
export const OneClickBar = ({ trading, isHidden }: { trading: ChartTrading; isHidden: boolean }) => {
  const styles = useStyles();
  const isOneClick = useAppSelector(isOneClickSelector);
  const isTrading = useSelected(trading.state, (state) => state.isTrading);
  const layoutElement = useLayoutElement(PAGE_ELEMENT.chartOrderBar);
  const [lot, setLot] = useState(() => String(firstLot(store.getState())));
  if (isHidden) return null;

  const disabled = isTrading || (isOneClick && !(Number(lot) > 0));
  const trade = (side: Side) => {
    Keyboard.dismiss();
    if (isOneClick && refuseLot(lot)) return;
    trading.onBuySell(side, Number(lot));
  };
  return (
    <View {...layoutElement} style={styles.bar}>
      <SideButton side="sell" symbol={trading.symbol} disabled={disabled} onPress={trade} />
      {isOneClick && <QuantityInput value={lot} onValueChange={setLot} />}
      <SideButton side="buy" symbol={trading.symbol} disabled={disabled} onPress={trade} />
    </View>
  );
};

/** In place of the bar until the chart mounts. */
export const OneClickBarLoading = () => {
  const styles = useStyles();
  const isOneClick = useAppSelector(isOneClickSelector);
  const button = (side: Side) => (
    <View style={[styles.button, styles.faded, { backgroundColor: sideColor(side) }]} />
  );
  return (
    <View style={styles.bar}>
      {button('sell')}
      {isOneClick && <View style={styles.lot} />}
      {button('buy')}
    </View>
  );
};

interface SideButtonProps {
  side: Side;
  symbol: string;
  disabled: boolean;
  onPress: (side: Side) => void;
}

const SideButton = ({ side, symbol, disabled, onPress }: SideButtonProps) => {
  const styles = useStyles();
  const price = useQuote(symbol)?.[side === 'buy' ? 'ask' : 'bid'];
  const hasPrice = useHasPrice(symbol);
  const isInactive = disabled || !price || !hasPrice;
  return (
    <Pressable
      role="button"
      disabled={isInactive}
      onPress={() => onPress(side)}
      style={({ pressed }) => [
        styles.button,
        { backgroundColor: sideColor(side) },
        (pressed || isInactive) && styles.faded,
      ]}
    >
      <Label medium size={10} line={13} color="white">
        {side.toUpperCase()}
      </Label>
      <Label bold tabular size={15} line={19} color="white" numberOfLines={1}>
        {price || '-'}
      </Label>
    </Pressable>
  );
};

const useStyles = createUseStyles(({ nz, wp }) => ({
  bar: { flexDirection: 'row', gap: wp(8), padding: wp(8) },
  button: { flex: 1, alignItems: 'center', justifyContent: 'center', height: nz(46), borderRadius: wp(8) },
  faded: { opacity: 0.55 },
  lot: { width: wp(LOT_WIDTH) },
}));
