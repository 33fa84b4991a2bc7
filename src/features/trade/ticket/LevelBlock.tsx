import type { PriceTick } from '@/model/market';
import type { TradeScreenParams } from '@/model/trade';
import { translate } from '@/texts';
import { Label } from '@/ui/Label';
import { nz } from '@/ui/sizes';
import { LoadingPlaceholder, LoadingPlaceholderContainer } from '@/ui/states/LoadingPlaceholder';
import { createUseStyles } from '@/ui/styles';
import { Alert3Angle } from '../shared/Alert3Angle';
import { SlAlertCalculates as moneyAtLevel } from '../shared/calculations';
import { PriceInput } from '../shared/PriceInput';
import { Block, BlockTitle } from './Block';
import { firstLevel, type FormChange, type TicketForm } from './ticketForm';
import { useCalculating } from './useCalculating';

const KINDS = {
  tp: {
    title: 'Take Profit',
    caption: 'Estimated Profit Value',
    hint: 'tp_label',
    flag: 'showTp',
    given: 'takeProfit',
  },
  sl: {
    title: 'Stop Loss',
    caption: 'Estimated Loss Value',
    hint: 'sl_label',
    flag: 'showSl',
    given: 'stopLoss',
  },
} as const;

interface LevelBlockProps {
  kind: keyof typeof KINDS;
  params: TradeScreenParams;
  form: TicketForm;
  quote: PriceTick;
  change: FormChange;
  /** The pending switch has just changed. */
  isRecalculating: boolean;
}

/** The take profit or the stop loss, with what it would win or lose. */
export const LevelBlock = ({ kind, params, form, quote, change, isRecalculating }: LevelBlockProps) => {
  const styles = useStyles();
  const [isCalculating, startCalculating] = useCalculating(2000);
  const { title, caption, hint, flag, given } = KINDS[kind];
  const { ask, bid, digit } = quote;
  const level = form[kind];
  const pending = !!params.type || form.showPending;
  const entry = form.price || params.openPrice || params.entryOrder;
  const money = moneyAtLevel({ ...quote, pending, level, entry, lot: form.lot, side: form.mode });

  const toggle = (isOn: boolean) => {
    change({ [flag]: isOn, [kind]: isOn ? firstLevel(params[given], params, quote) : '' });
    startCalculating();
  };

  return (
    <Block>
      <BlockTitle title={title} isOn={form[flag]} onSwitch={toggle} />
      {form[flag] ? (
        <PriceInput
          name={title}
          value={level}
          onValueChange={(typed) => change({ [kind]: typed })}
          quote={quote}
        />
      ) : (
        <Label size={11} color="textGrey">
          {translate(hint)}
        </Label>
      )}
      {!!level &&
        (isCalculating ? (
          <LoadingPlaceholderContainer>
            <LoadingPlaceholder style={styles.skeleton}>
              <Label center size={10} color="textGrey">
                Calculating...
              </Label>
            </LoadingPlaceholder>
          </LoadingPlaceholderContainer>
        ) : (
          <Alert3Angle
            label={caption}
            value={isRecalculating ? 'Calculating...' : `$${money}`}
            {...{ [kind]: level }}
            mode={form.mode}
            pending={pending}
            entry={entry}
            askValue={ask}
            bidValue={bid}
            digit={digit}
            symbolId={params.symbolId}
            ardToggle={form.isRangeOpen}
          />
        ))}
    </Block>
  );
};

const useStyles = createUseStyles(() => ({
  skeleton: { width: '100%', height: nz(34), marginTop: 0, borderRadius: nz(6) },
}));
