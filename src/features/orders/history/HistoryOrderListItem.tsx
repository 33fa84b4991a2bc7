import { StyleSheet, View } from 'react-native';
import type { HistoryOrder } from '@/model/market';
import { minusConverter } from '@/pure/money';
import { capitalizeFirstLetter } from '@/pure/texts';
import { metaToLocal } from '@/services/live';
import { translate } from '@/texts';
import { IconButton } from '@/ui/buttons/IconButton';
import { EaUploaderInfo } from '@/ui/EaUploaderInfo';
import { Label } from '@/ui/Label';
import {
  Detail,
  Details,
  expiryText,
  isAutomated,
  isNegative,
  Levels,
  OrderCard,
  ProductMark,
  sideColor,
  sideText,
  signColor,
  Summary,
} from '../OrderCard';

interface HistoryOrderListItemProps {
  item: HistoryOrder;
  onShare: (order: HistoryOrder) => void;
}

/** A closed trade, or a pending order that was never filled. */
export const HistoryOrderListItem = ({ item, onShare }: HistoryOrderListItemProps) => {
  const { volume, profit } = item;
  const cmd = item.cmd ?? '';
  const isTrade = !item.is_pending;
  return (
    <OrderCard profit={isTrade ? profit : undefined}>
      <View style={styles.product}>
        <ProductMark symbol={item.symbol} />
      </View>
      <Summary
        headline={isTrade ? minusConverter(profit) : `${sideText(cmd)} ${volume ?? '-'} Lot`}
        color={signColor(profit)}
        time={item['close time']}
        entry={item.open_price}
        price={item.close_price}
        priceLabel="Harga Close"
      >
        <Badge item={item} />
        {isTrade && Number.parseFloat(profit) >= 0 && (
          <IconButton icon="share-2" name="Bagikan profit" onPress={() => onShare(item)} />
        )}
      </Summary>
      <Details>
        <Detail label={translate('Ticket_Number')}>{`#${item.ticket}`}</Detail>
        {isTrade && (
          <Detail label="Command & Qty" color={sideColor(cmd)}>
            {`${capitalizeFirstLetter(cmd) || '-'} ${volume ?? '-'} Lot`}
          </Detail>
        )}
        <Detail label="Open Time">{metaToLocal(item['open time'])}</Detail>
        <Detail label="Close Time">{metaToLocal(item['close time'])}</Detail>
        <Levels order={item} />
        {isTrade && (
          <Detail label={translate('Gross_Profit')} color={signColor(item.gross_profit)}>
            {minusConverter(item.gross_profit)}
          </Detail>
        )}
        <Detail label={translate('Commission')}>{costText(item.commission)}</Detail>
        <Detail label={translate('Swap')}>{costText(item.swap)}</Detail>
        {!isTrade && (
          <Detail label={translate('expired_date')}>
            {item.cancelled_by_user ? expiryText(item.expired_time) : '-'}
          </Detail>
        )}
      </Details>
    </OrderCard>
  );
};

const Badge = ({ item }: { item: HistoryOrder }) => {
  if (!item.is_pending)
    return (
      isAutomated(item) && <EaUploaderInfo small bgColorSmall={isNegative(item.profit) ? 'loss' : 'profit'} />
    );
  if (isAutomated(item)) return <EaUploaderInfo small panding />;
  return (
    <Label medium size={10} color="pendingTitle">
      Batal
    </Label>
  );
};

/** Only a negative amount, which is a charge, gets a dollar sign. */
const costText = (amount?: string | null) => String(amount ?? '-').replace(/^-(?=\d)/, '-$$');

const styles = StyleSheet.create({ product: { position: 'absolute' } });
