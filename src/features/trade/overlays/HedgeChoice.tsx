import { useState } from 'react';
import type { TradeOrder } from '@/model/market';
import { Icon } from '@/ui/Icon';
import { Label } from '@/ui/Label';
import { Pressable } from '@/ui/Pressable';
import { Sheet } from '@/ui/sheets/Sheet';
import { createUseStyles } from '@/ui/styles';
import { theme } from '@/ui/theme';
import { isLoss } from './OrderSummary';

type Hedge = TradeOrder['hedge_pair'][number];

interface HedgeChoiceProps {
  hedges: Hedge[];
  /** Undefined once the chosen position is gone. */
  chosen?: Hedge;
  onChoose: (ticket: number) => void;
}

/** The opposite position of a close-by, and the list to pick another from. */
export const HedgeChoice = ({ hedges, chosen, onChoose }: HedgeChoiceProps) => {
  const styles = useStyles();
  const [isPicking, setPicking] = useState(false);
  return (
    <>
      <Pressable role="button" onPress={() => setPicking(true)} style={[styles.row, styles.box]}>
        {chosen ? <HedgeLine {...chosen} /> : <Label color="textGrey">Pilih order lawan</Label>}
        <Icon name="chevron-down" />
      </Pressable>
      <Sheet visible={isPicking} title="Close By" onClose={() => setPicking(false)}>
        {hedges.map((hedge) => (
          <Pressable
            key={hedge.ticket}
            role="radio"
            aria-checked={hedge === chosen}
            onPress={() => {
              onChoose(hedge.ticket);
              setPicking(false);
            }}
            style={styles.row}
          >
            <HedgeLine {...hedge} />
            {hedge === chosen && <Icon name="check" color={theme.mainColor} />}
          </Pressable>
        ))}
      </Sheet>
    </>
  );
};

const HedgeLine = ({ ticket, cmd, volume, profit }: Hedge) => (
  <Label medium tabular color="dark1">
    {`#${ticket} `}
    <Label medium color={cmd === 'buy' ? 'blue1' : 'red1'}>{`${cmd.toUpperCase()} ${volume} Lot `}</Label>
    <Label medium tabular color={isLoss({ profit }) ? 'red1' : 'blue1'}>{`($ ${profit})`}</Label>
  </Label>
);

const useStyles = createUseStyles(({ nz, wp }) => ({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', minHeight: nz(46) },
  box: {
    paddingHorizontal: wp(12),
    borderWidth: 1,
    borderRadius: nz(8),
    borderColor: theme.borderCreateLiveColor,
  },
}));
