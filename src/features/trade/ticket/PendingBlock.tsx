import type { PriceTick } from '@/model/market';
import type { TradeScreenParams } from '@/model/trade';
import { useServerClock } from '@/services/live';
import { translate } from '@/texts';
import { DateTimePicker } from '@/ui/fields/DateTimePicker';
import { firstExpiry, toServerExpiry, useLocalExpiry } from '../shared/expiry';
import { PriceInput } from '../shared/PriceInput';
import { Block, BlockTitle } from './Block';
import { type FormChange, orderExpiry, type TicketForm } from './ticketForm';

interface PendingBlockProps {
  params: TradeScreenParams;
  form: TicketForm;
  quote: PriceTick | undefined;
  change: FormChange;
  onSwitch: (isOn: boolean) => void;
}

const SIDES: Record<string, string | undefined> = { buy: 'Buy ', sell: 'Sell ' };

/** The entry and the expiry of a pending order. */
export const PendingBlock = ({ params, form, quote, change, onSwitch }: PendingBlockProps) => {
  const canExpire = useServerClock();
  const localExpiry = useLocalExpiry(form.expiry);
  const title = `Open ${SIDES[form.mode] ?? ''}On`;
  return (
    <Block>
      <BlockTitle
        title={translate('set-as-pending')}
        isOn={form.showPending}
        onSwitch={params.type ? undefined : onSwitch}
      />
      {form.showPending && quote && (
        <>
          <PriceInput
            name={title}
            label={title}
            value={form.price}
            onValueChange={(price) => change({ price })}
            quote={quote}
          />
          {canExpire && (
            <BlockTitle
              isMinor
              title="Use Expiration Date"
              isOn={!!form.expiry}
              onSwitch={(isOn) => change({ expiry: isOn ? orderExpiry(params) || firstExpiry() : '' })}
            />
          )}
          {canExpire && !!form.expiry && (
            <DateTimePicker
              label={translate('expiration-date')}
              date={localExpiry}
              onDateChange={(date) => change({ expiry: toServerExpiry(date) })}
            />
          )}
        </>
      )}
    </Block>
  );
};
