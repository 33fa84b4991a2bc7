import { translate } from '@/texts';
import { LiveOrderCard, type OrderItemProps } from './LiveOrderCard';
import { Detail, expiryText, sideColor, sideText } from './OrderCard';

/** A limit or stop order that waits for its price. */
export const PendingOrderListItem = (props: OrderItemProps) => {
  const { cmd, volume, expired_time } = props.item;
  const headline = `${sideText(cmd)} ${volume || '-'} Lot`;
  return (
    <LiveOrderCard {...props} isPending headline={headline} color={sideColor(cmd)}>
      <Detail label={translate('Commission')}>-</Detail>
      <Detail label={translate('Swap')}>-</Detail>
      <Detail label={translate('expired_date')}>{expiryText(expired_time)}</Detail>
    </LiveOrderCard>
  );
};
