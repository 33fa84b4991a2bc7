import { useEffect, useState } from 'react';
import { calculateTimer } from '@/pure/dateFields';
import { useAppSelector } from '@/store';
import type { TimeRequest } from '@/store/general';
import { closeTimepicker } from '@/store/overlays';
import { Wheel } from '@/ui/dates/Wheel';
import { WheelPanel } from '@/ui/dates/WheelPanel';
import { Sheet } from '@/ui/sheets/Sheet';
import { theme } from '@/ui/theme';

/** The wheel of hours that `openTimepicker` opens. */
export const TimePickerBottomSheet = () => {
  const { visible, ...request } = useAppSelector(
    ({ generalReducer }) => generalReducer.timePickerBottomSheet,
  );
  useEffect(() => () => closeTimepicker(), []);
  return (
    <Sheet visible={visible} ownScroll name="Pilih jam" onClose={() => closeTimepicker()}>
      <Hours {...request} />
    </Sheet>
  );
};

const Hours = ({ timeData, timeUpdater, dataTimes }: TimeRequest) => {
  const hours = dataTimes ?? calculateTimer();
  const [row, setRow] = useState(() =>
    Math.max(
      0,
      hours.findIndex(({ value }) => value === timeData),
    ),
  );
  const select = () => {
    timeUpdater(String(hours[row]?.value ?? ''));
    closeTimepicker();
  };
  return (
    <WheelPanel onClose={() => closeTimepicker()} onSelect={select}>
      <Wheel
        name="Jam"
        labels={hours.map(({ label }) => label)}
        row={row}
        onChange={setRow}
        color={theme.black}
      />
    </WheelPanel>
  );
};
