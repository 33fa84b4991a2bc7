import { minusConverter } from '@/pure/money';
import { translate } from '@/texts';
import { LiveOrderCard, type OrderItemProps } from '../LiveOrderCard';
import { Detail, signColor } from '../OrderCard';

/** An open position, with its floating profit. */
export const OpenOrderListItem = (props: OrderItemProps) => {
  const { profit, gross_profit, commission, swap } = props.item;
  return (
    <LiveOrderCard {...props} headline={minusConverter(profit)} color={signColor(profit)}>
      <Detail label={translate('Gross_Profit')} color={signColor(gross_profit)}>
        {minusConverter(gross_profit)}
      </Detail>
      <Detail label={translate('Commission')}>{minusConverter(commission)}</Detail>
      <Detail label={translate('Swap')}>{minusConverter(swap)}</Detail>
    </LiveOrderCard>
  );
};
