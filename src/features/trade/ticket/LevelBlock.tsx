import type { PriceTick } from '@/model/market';
import type { TradeScreenParams } from '@/model/trade';
import { translate } from '@/texts';
import { Label } from '@/ui/Label';
import { LoadingPlaceholder, LoadingPlaceholderContainer } from '@/ui/states/LoadingPlaceholder';
import { createUseStyles } from '@/ui/styles';
import { Alert3Angle } from '../shared/Alert3Angle';
import { SlAlertCalculates as moneyAtLevel } from '../shared/prices';
import { type Draft, type Level, switchLevel } from '../shared/draft';
import { PriceInput } from '../shared/PriceInput';
import { Block, BlockTitle } from './Block';
import type { DraftChange } from './ticketDraft';
import { useCalculating } from './useCalculating';

const KINDS = {
  tp: { title: 'Take Profit', caption: 'Estimated Profit Value', hint: 'tp_label' },
  sl: { title: 'Stop Loss', caption: 'Estimated Loss Value', hint: 'sl_label' },
} as const;

interface LevelBlockProps {
  kind: Level;
  params: TradeScreenParams;
  draft: Draft;
  quote: PriceTick;
  change: DraftChange;
  /** The pending switch has just changed. */
  isRecalculating: boolean;
}

/** The take profit or the stop loss, with what it would win or lose. */
export const LevelBlock = ({ kind, params, draft, quote, change, isRecalculating }: LevelBlockProps) => {
  const styles = useStyles();
  const [isCalculating, startCalculating] = useCalculating(2000);
  const { title, caption, hint } = KINDS[kind];
  const { ask, bid, digit } = quote;
  const { side, lot } = draft;
  const level = draft[kind];
  const isOn = level !== undefined;
  const pending = !!params.type || draft.isPending;
  const entry = draft.entry || params.openPrice || params.entryOrder;
  const money = moneyAtLevel({ ...quote, pending, level, entry, lot, side });

  const toggle = (on: boolean) => {
    change(switchLevel(draft, kind, on, quote.bid));
    startCalculating();
  };

  return (
    <Block>
      <BlockTitle title={title} isOn={isOn} onSwitch={toggle} />
      {isOn ? (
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
            mode={side}
            pending={pending}
            entry={entry}
            askValue={ask}
            bidValue={bid}
            digit={digit}
            symbolId={params.symbolId}
            ardToggle={draft.isAdrOpen}
          />
        ))}
    </Block>
  );
};

const useStyles = createUseStyles(({ nz }) => ({
  skeleton: { width: '100%', height: nz(34), marginTop: 0, borderRadius: nz(6) },
}));
