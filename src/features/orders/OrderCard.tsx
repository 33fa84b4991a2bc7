import type { ReactNode } from 'react';
import { View } from 'react-native';
import { useProduct } from '@/features/markets/shared/useProduct';
import type { TradeOrder } from '@/model/market';
import { minusConverter } from '@/pure/money';
import { capitalizeFirstLetter } from '@/pure/texts';
import { localTimeText, metaToLocal } from '@/services/live';
import { translate } from '@/texts';
import { Card } from '@/ui/Card';
import { SvgImage } from '@/ui/images/SvgImage';
import { Label } from '@/ui/Label';
import { createUseStyles } from '@/ui/styles';
import { theme, type ThemeColor } from '@/ui/theme';

/** The parts that the cards of open, pending and past orders share. */

export const isNegative = (amount: number | string) =>
  Number.parseFloat(String(amount).replaceAll(',', '')) < 0;
export const signColor = (amount: number | string) => (isNegative(amount) ? 'red1' : 'blue1');
export const sideColor = (cmd: string) => (!cmd ? 'textGrey' : cmd.startsWith('buy') ? 'blue1' : 'red1');
/** "Buy" or "Sell", also for a pending order; "-" when the server left it out. */
export const sideText = (cmd: string) => capitalizeFirstLetter(cmd.split(' ')[0]) || '-';
export const isAutomated = ({ reason }: Pick<TradeOrder, 'reason'>) => Number(reason) === 1;
export const expiryText = (time?: string) => localTimeText(time, 'DD MMM YYYY | H:mm');

/** Tinted by its profit; white without one. */
export const OrderCard = ({ profit, children }: { profit?: string; children: ReactNode }) => {
  const styles = useStyles();
  const tint = profit !== undefined && (isNegative(profit) ? styles.loss : styles.profit);
  return <Card style={[styles.card, tint]}>{children}</Card>;
};

export const ProductMark = ({ symbol }: { symbol: string }) => {
  const styles = useStyles();
  const product = useProduct(symbol);
  return (
    <View style={styles.product}>
      <SvgImage fullUri={product?.image} {...styles.logo} />
      <Label bold center tight size={9} color="black" numberOfLines={1}>
        {product?.label || '-'}
      </Label>
    </View>
  );
};

interface SummaryProps {
  headline: string;
  color: ThemeColor;
  /** In the server's time. */
  time: string;
  entry: string;
  /** The price beside the entry, and what it is called. */
  price: string;
  priceLabel: string;
  /** At the top right. */
  children?: ReactNode;
}

/** The top of a card. It leaves room for the `ProductMark`, which lies over it. */
export const Summary = ({ headline, color, time, entry, price, priceLabel, children }: SummaryProps) => {
  const styles = useStyles();
  return (
    <View style={styles.summary}>
      <View style={styles.top}>
        <View style={styles.titles}>
          <Label bold tabular size={14} color={color}>
            {headline}
          </Label>
          <Time time={time} />
        </View>
        {children}
      </View>
      <Label size={10}>
        {`${translate('Entry_Price')} `}
        <Price price={entry} />
        {` | ${priceLabel} `}
        <Price price={price} />
      </Label>
    </View>
  );
};

const Time = ({ time }: { time: string }) => <Label size={10}>{metaToLocal(time)}</Label>;

const Price = ({ price }: { price: string }) => (
  <Label bold tabular size={10}>
    {price || '-'}
  </Label>
);

export const Details = ({ children }: { children: ReactNode }) => (
  <View style={useStyles().details}>{children}</View>
);

export const Detail = ({
  label,
  color,
  children,
}: {
  label: string;
  color?: ThemeColor;
  children: ReactNode;
}) => (
  <View style={useStyles().detail}>
    <Label size={10} line={20}>
      {label}
    </Label>
    <Label bold tabular size={10} line={20} color={color}>
      {children}
    </Label>
  </View>
);

/** The stop loss and the take profit, each with its result in dollars. */
export const Levels = ({ order }: { order: Pick<TradeOrder, 'SL' | 'SL_usd' | 'TP' | 'TP_usd'> }) => (
  <>
    <Level label={translate('Stop_Loss')} price={order.SL} dollars={order.SL_usd} />
    <Level label={translate('take-profit')} price={order.TP} dollars={order.TP_usd} />
  </>
);

const Level = ({ label, price, dollars }: { label: string; price?: string; dollars: number }) => (
  <Detail label={label}>
    {`${price === '' ? '-' : (price ?? '-')} `}
    <Label bold tabular size={10} line={20} color={signColor(dollars)}>
      {`(${minusConverter((Number(dollars) || 0).toFixed(2))})`}
    </Label>
  </Detail>
);

const useStyles = createUseStyles(({ wp }) => ({
  card: { width: 'auto', marginBottom: wp(10) },
  profit: { backgroundColor: theme.profitBg },
  loss: { backgroundColor: theme.lossBg },
  product: { width: wp(78), height: wp(56), alignItems: 'center', paddingTop: wp(10), gap: wp(2) },
  logo: { width: wp(46), height: wp(28) },
  summary: { gap: wp(4), paddingHorizontal: wp(12), paddingVertical: wp(10) },
  top: { flexDirection: 'row', alignItems: 'center', gap: wp(8), minHeight: wp(46), marginLeft: wp(70) },
  titles: { flex: 1 },
  details: {
    marginHorizontal: wp(12),
    paddingVertical: wp(8),
    borderTopWidth: 1,
    borderTopColor: theme.lineOuter,
  },
  detail: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', columnGap: wp(8) },
}));
