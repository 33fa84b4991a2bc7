import type { PriceTick } from '@/model/market';
import type { AdrData } from '@/model/signals';
import { calculateRangeSimulation, rangeUnit } from '@/pure/dailyRange';
import { store } from '@/store';
import { setAdrInformation } from '@/store/general';
import { HelpLabel } from '@/ui/HelpLabel';
import { Label } from '@/ui/Label';
import { Halves } from './Halves';

interface DailyRangeSectionProps {
  quote?: PriceTick;
  adrData?: AdrData;
  isIndex: boolean;
}

/** Today's range beside that of an average day. */
export const DailyRangeSection = ({ quote, adrData, isIndex }: DailyRangeSectionProps) => (
  <Halves
    title={
      <HelpLabel bold onHelp={() => store.dispatch(setAdrInformation({ visible: true }))}>
        Average Daily Range
      </HelpLabel>
    }
  >
    <Range name="Range 14 hari" value={adrData?.total ? `${adrData.total} ${rangeUnit(isIndex)}` : '-'} />
    <Range name="Range Hari ini" value={quote ? calculateRangeSimulation(quote, isIndex) : '-'} />
  </Halves>
);

const Range = ({ name, value }: { name: string; value: string }) => (
  <>
    <Label size={11}>{name}</Label>
    <Label bold tabular size={13} color="dark1">
      {value}
    </Label>
  </>
);
