import { minusConverter } from '@/pure/money';
import { translate } from '@/texts';
import { LiveOrderCard, type OrderItemProps } from '../LiveOrderCard';
import { Detail, signColor } from '../OrderCard';

/** An open position, with its floating profit. */
export const OpenOrderListItem = (props: OrderItemProps) => {
  const { profit, gross_profit, commission, swap } = props.item;
  return (
    <LiveOrderCard {...props} headline={dollars(profit)} color={signColor(profit)}>
      <Detail label={translate('Gross_Profit')} color={signColor(gross_profit)}>
        {dollars(gross_profit)}
      </Detail>
      <Detail label={translate('Commission')}>{dollars(commission)}</Detail>
      <Detail label={translate('Swap')}>{dollars(swap)}</Detail>
    </LiveOrderCard>
  );
};

const dollars = (amount?: string) => (amount ? minusConverter(amount) : '-');
