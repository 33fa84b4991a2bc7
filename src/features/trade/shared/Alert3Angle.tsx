import type { ReactNode } from 'react';
import { View } from 'react-native';
import type { Decimal } from '@/model/trade';
import { Label } from '@/ui/Label';
import { createUseStyles } from '@/ui/styles';
import { theme as colors } from '@/ui/theme';
import { renderMinusEstimate, renderPip } from './prices';

interface EstimateRowProps {
  label?: string;
  /** The estimate as text, such as "$12.5". The row adds the sign. */
  value?: string;
  /** "buy", "sell", or the command of a pending order. */
  mode?: string;
  /** The row's level: either `tp` or `sl` is given. */
  tp?: Decimal;
  sl?: Decimal;
  /** Measures from `entry` instead of the quote. */
  pending?: boolean;
  entry?: Decimal;
  askValue?: Decimal;
  bidValue?: Decimal;
  digit?: Decimal;
  symbolId?: string;
  /** Adds the distance in pips or points. */
  ardToggle?: boolean;
  /** The look of the chart's sheets, in their `theme` (1 light, 0 night). */
  isOverHaul?: boolean;
  theme?: number;
}

const LOSS = {
  light: [colors.rejected, colors.red2],
  night: ['#ED91A6', 'rgba(74, 47, 63, 1)'],
  plain: [colors.rejected, colors.slBg],
};
const PROFIT = {
  light: [colors.blue3, colors.blue2],
  night: ['#96B2D4', 'rgba(35, 58, 78, 1)'],
  plain: [colors.blue3, colors.blue2],
};

/** What an order would win or lose at its stop loss or take profit. */
export const Alert3Angle = (props: EstimateRowProps) => {
  const { label, value = '', pending, entry, digit, ardToggle, isOverHaul, theme } = props;
  const styles = useStyles();
  const level = props.tp || props.sl || undefined;
  const measured = {
    level,
    pending,
    entry,
    digit,
    side: props.mode,
    ask: props.askValue,
    bid: props.bidValue,
  };
  const sign = renderMinusEstimate(measured);
  const distance = ardToggle ? renderPip({ ...measured, symbol: props.symbolId }) : '';

  const look = sign ? LOSS : PROFIT;
  const [color, fill] = !isOverHaul ? look.plain : theme === 1 ? look.light : look.night;
  const backgroundColor = level ? fill : colors.red2;
  const tint = !!level && { color };
  return (
    <View style={[styles.row, { backgroundColor }]}>
      <Label medium size={10} style={[styles.caption, tint]}>
        {label}
      </Label>
      <Label bold tabular size={11} style={tint}>
        {`${sign ?? ''}${value} ${distance && `(${distance})`}`}
      </Label>
    </View>
  );
};

/** A neutral line of information. */
export const Alert = ({ label, renderLeft }: { label: string; renderLeft?: () => ReactNode }) => {
  const styles = useStyles();
  return (
    <View style={[styles.row, { backgroundColor: colors.alertGray }]}>
      {renderLeft?.()}
      <Label size={10} style={styles.caption}>
        {label}
      </Label>
    </View>
  );
};

const useStyles = createUseStyles(({ nz }) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: nz(8),
    minHeight: nz(34),
    paddingHorizontal: nz(12),
    paddingVertical: nz(6),
    borderRadius: nz(6),
  },
  caption: { flex: 1 },
}));
