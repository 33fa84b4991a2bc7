import type { PriceTick } from '@/model/market';
import type { TradeScreenParams } from '@/model/trade';
import { useServerClock } from '@/services/live';
import { translate } from '@/texts';
import { DateTimePicker } from '@/ui/fields/DateTimePicker';
import { type Draft, switchExpiry } from '../shared/draft';
import { toServerExpiry, useLocalExpiry } from '../shared/expiry';
import { PriceInput } from '../shared/PriceInput';
import { Block, BlockTitle } from './Block';
import type { DraftChange } from './ticketDraft';

interface PendingBlockProps {
  params: TradeScreenParams;
  draft: Draft;
  /** The draft with which the ticket opened. */
  saved: Draft;
  quote: PriceTick | undefined;
  change: DraftChange;
  onSwitch: (isOn: boolean) => void;
}

/** The entry and the expiry of a pending order. */
export const PendingBlock = ({ params, draft, saved, quote, change, onSwitch }: PendingBlockProps) => {
  const canExpire = useServerClock();
  const localExpiry = useLocalExpiry(draft.expiry);
  const title = params.type ? 'Open On' : `Open ${draft.side === 'buy' ? 'Buy' : 'Sell'} On`;
  return (
    <Block>
      <BlockTitle
        title={translate('set-as-pending')}
        isOn={draft.isPending}
        onSwitch={params.type ? undefined : onSwitch}
      />
      {draft.isPending && quote && (
        <>
          <PriceInput
            name={title}
            label={title}
            value={draft.entry}
            onValueChange={(entry) => change({ entry })}
            quote={quote}
          />
          {canExpire && (
            <BlockTitle
              isMinor
              title="Use Expiration Date"
              isOn={draft.expires}
              onSwitch={(isOn) => change(switchExpiry(saved, isOn))}
            />
          )}
          {canExpire && draft.expires && (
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
