import { useAppSelector } from '@/store';
import type { DateRequest } from '@/store/general';
import { closeDatepicker } from '@/store/overlays';
import { DateSheet } from '@/ui/dates/DateSheet';
import { runAndClose } from './runAndClose';

export const DatepickerBottomSheet = () => {
  const { visible, openingId, date, stateCallback, ...request } = useAppSelector(
    ({ generalReducer }) => generalReducer.datepickerBottomSheet,
  );
  return (
    <DateSheet
      key={openingId}
      visible={visible}
      onClose={closeDatepicker}
      date={date}
      onSelect={(picked) =>
        runAndClose('datepickerBottomSheet', () => stateCallback(picked), closeDatepicker)
      }
      {...pickerOptions(request)}
    />
  );
};

/** Limits, mode, step and colour apply only when both limits are given. */
const pickerOptions = ({
  minimumDate,
  maximumDate,
  mode,
  intervalMinutes,
  textColor,
}: Partial<DateRequest>) =>
  minimumDate && maximumDate
    ? {
        limits: { earliest: new Date(minimumDate), latest: new Date(maximumDate) },
        mode,
        minuteStep: intervalMinutes || 1,
        color: textColor || 'black',
      }
    : {};
