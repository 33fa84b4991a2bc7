import { DAY, dayjs, parseDate } from '@/pure/dates';
import type { DateRequest } from '@/store/general';
import { openDatepicker } from '@/store/overlays';
import type { FieldProps } from './Field';
import { PressField } from './PressField';

interface DatepickerProps extends FieldProps {
  /** "YYYY-MM-DD", or empty. */
  date?: string | null;
  onDateChange?: (date: string) => void;
  placeholder?: string;
  displayFormat?: string;
  datepickerMode?: DateRequest['mode'];
  minimumDate?: DateRequest['minimumDate'];
  maximumDate?: DateRequest['maximumDate'];
  intervalMinutes?: DateRequest['intervalMinutes'];
  testID?: string;
}

/** A field for a day, picked in the app's date sheet. */
export const Datepicker = ({
  date,
  onDateChange,
  placeholder = 'Please Select Date',
  displayFormat = 'DD MMM YYYY',
  datepickerMode: mode = 'date',
  minimumDate = false,
  maximumDate = false,
  intervalMinutes = false,
  ...field
}: DatepickerProps) => {
  const shown = parseDate(date ?? '', DAY);
  const open = () =>
    openDatepicker({
      date: shown.isValid() ? shown.toDate() : new Date(),
      stateCallback: (picked) => onDateChange?.(dayjs(picked).format(DAY)),
      mode,
      minimumDate,
      maximumDate,
      intervalMinutes,
    });
  return (
    <PressField
      {...field}
      text={shown.isValid() ? shown.format(displayFormat) : ''}
      placeholder={placeholder}
      icon="calendar-days"
      onPress={field.disabled ? undefined : open}
    />
  );
};
