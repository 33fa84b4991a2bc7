import { useAppSelector } from '@/store';
import type { DateRequest } from '@/store/general';
import { closeDatepicker } from '@/store/overlays';
import { DateSheet } from '@/ui/dates/DateSheet';
import { runAndClose } from './runAndClose';

/** The app's date picker. */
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

/** Mode, step and colour count only together with both limits. */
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
