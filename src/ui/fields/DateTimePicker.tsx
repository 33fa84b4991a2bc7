import { useState, type ReactNode } from 'react';
import { dateStringToMoment, getInitialDateTimeForm } from '@/pure/dateFields';
import { datetimeDisplayFormatter, read } from '@/pure/dates';
import type { DateMode } from '@/pure/dateWheels';
import { DateSheet } from '../dates/DateSheet';
import type { FieldProps } from './Field';
import { PressField } from './PressField';

interface DateTimePickerProps extends FieldProps {
  /** Where it starts, "YYYY-MM-DD HH:mm"; now when left out. */
  initialDate?: string;
  /** Told each date and time that is picked, "YYYY-MM-DD HH:mm". */
  onDateChange?: (date: string) => void;
  displayFormat?: string;
  datepickerMode?: DateMode;
  minimumDate?: Date;
  maximumDate?: Date;
  /** In place of the calendar icon. */
  calendarIco?: () => ReactNode;
  testID?: string;
}

/** A field for a date and time that brings its own picker. */
export const DateTimePicker = ({
  initialDate,
  onDateChange,
  displayFormat,
  datepickerMode = 'datetime',
  minimumDate,
  maximumDate,
  calendarIco,
  ...field
}: DateTimePickerProps) => {
  const [value, setValue] = useState(() => initialDate || getInitialDateTimeForm());
  const [isOpen, setOpen] = useState(false);
  const choose = (picked: Date) => {
    const next = dateStringToMoment(picked);
    setValue(next);
    setOpen(false);
    onDateChange?.(next);
  };
  return (
    <>
      <PressField
        {...field}
        text={datetimeDisplayFormatter(value, displayFormat)}
        placeholder=""
        icon="calendar-days"
        renderIcon={calendarIco}
        onPress={field.disabled ? undefined : () => setOpen(true)}
      />
      <DateSheet
        visible={isOpen}
        onClose={() => setOpen(false)}
        date={read(value, 'YYYY-MM-DD HH:mm').toDate()}
        onSelect={choose}
        mode={datepickerMode}
        limits={{ earliest: minimumDate, latest: maximumDate }}
      />
    </>
  );
};
