import { View } from 'react-native';
import { useProduct } from '@/features/markets/shared/useProduct';
import type { TradeOrder } from '@/model/market';
import { timeText } from '@/pure/dates';
import { readAmount } from '@/pure/money';
import { valueEmptyChecker as orDash } from '@/pure/numbers';
import { capitalizeFirstLetter } from '@/pure/texts';
import { translate } from '@/texts';
import { EaUploaderInfo } from '@/ui/EaUploaderInfo';
import { SvgImage } from '@/ui/images/SvgImage';
import { Label } from '@/ui/Label';
import { createUseStyles } from '@/ui/styles';
import { theme } from '@/ui/theme';

export const isLoss = ({ profit }: Pick<TradeOrder, 'profit'>) => readAmount(profit) < 0;

interface OrderSummaryProps {
  order: TradeOrder;
  isPending?: boolean;
}

/** The order that is about to be closed or deleted. */
export const OrderSummary = ({ order, isPending }: OrderSummaryProps) => {
  const styles = useStyles();
  const product = useProduct(order.symbol);
  const command = `${orDash(capitalizeFirstLetter(order.cmd))} ${orDash(order.volume)}`;
  const column = (label: string, value: string) => (
    <View>
      <Label size={10} color="textGrey">
        {label}
      </Label>
      <Label medium tabular size={11} color="dark1">
        {value}
      </Label>
    </View>
  );

  return (
    <View style={styles.summary}>
      {Number(order.reason) === 1 && (
        <EaUploaderInfo
          text={`Order berdasarkan EA, apakah Anda ingin ${isPending ? 'hapus' : 'tutup'}?`}
          styleContainer={styles.notice}
        />
      )}
      <View style={styles.card}>
        <View style={styles.top}>
          <View style={styles.product}>
            <View style={styles.logo}>
              <SvgImage fullUri={product?.image} {...styles.image} />
            </View>
            <Label bold size={11} color="dark1">
              {product?.label}
            </Label>
          </View>
          <View style={styles.figures}>
            {isPending ? (
              <Label bold size={13} color="dark1">{`#${orDash(order.ticket)} ${command}`}</Label>
            ) : (
              <Label bold tabular size={18} color={isLoss(order) ? 'red1' : 'blue1'}>
                {readAmount(order.profit) > 0
                  ? `$${order.profit}`
                  : String(order.profit ?? '-').replace(/^-(?=\d)/, '-$$')}
              </Label>
            )}
            <Label size={10} color="textGrey">
              {timeText(order.time)}
            </Label>
            <Label
              medium
              tabular
              size={11}
            >{`${orDash(order.open_price)} > ${orDash(order.current_price)}`}</Label>
          </View>
        </View>
        {!isPending && (
          <View style={styles.row}>
            <Label bold color={order.cmd === 'buy' ? 'blue1' : 'red1'}>{`${command} Lot`}</Label>
            <Label medium>{`#${orDash(order.ticket)}`}</Label>
          </View>
        )}
        <View style={styles.row}>
          {column(
            `${translate('Stop_Loss')} / ${translate('Take_Profit')}`,
            `${orDash(order.SL)} / ${orDash(order.TP)}`,
          )}
          {!isPending && column(translate('Swap'), `$ ${orDash(order.swap)}`)}
          {!isPending && column(translate('Commission'), `$ ${orDash(order.commission)}`)}
        </View>
      </View>
    </View>
  );
};

const useStyles = createUseStyles(({ wp }) => ({
  summary: { gap: wp(8) },
  notice: { paddingVertical: wp(8) },
  card: { gap: wp(8), padding: wp(12), borderRadius: wp(8), backgroundColor: theme.lightGrey1 },
  top: { flexDirection: 'row', alignItems: 'center', gap: wp(12) },
  product: { alignItems: 'flex-start', gap: wp(4), maxWidth: wp(100) },
  /** A white box, since the pictures' own margins differ: its edge lines up with the texts. */
  logo: { borderRadius: wp(8), backgroundColor: theme.white },
  image: { width: wp(36), height: wp(36) },
  figures: { flex: 1, alignItems: 'flex-end' },
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    gap: wp(8),
    paddingTop: wp(8),
    borderTopWidth: 1,
    borderTopColor: theme.lineOuter,
  },
}));
