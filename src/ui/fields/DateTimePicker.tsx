import { useState } from 'react';
import { dateStringToMoment, getInitialDateTimeForm } from '@/pure/dateFields';
import { datetimeDisplayFormatter, parseDate } from '@/pure/dates';
import type { DateMode } from '@/pure/dateWheels';
import { DateSheet } from '../dates/DateSheet';
import type { FieldProps } from './Field';
import { PressField } from './PressField';

interface DateTimePickerProps extends FieldProps {
  /** "YYYY-MM-DD HH:mm". Without one the field is empty and the picker starts at the current time. */
  date: string | null;
  onDateChange?: (date: string) => void;
  displayFormat?: string;
  datepickerMode?: DateMode;
  testID?: string;
}

/** A field for a date and time that brings its own picker. */
export const DateTimePicker = ({
  date,
  onDateChange,
  displayFormat,
  datepickerMode = 'datetime',
  ...field
}: DateTimePickerProps) => {
  const [isOpen, setOpen] = useState(false);
  const choose = (picked: Date) => {
    setOpen(false);
    onDateChange?.(dateStringToMoment(picked));
  };
  return (
    <>
      <PressField
        {...field}
        text={date ? datetimeDisplayFormatter(date, displayFormat) : ''}
        placeholder="Please Select Date"
        icon="calendar-days"
        onPress={field.disabled ? undefined : () => setOpen(true)}
      />
      <DateSheet
        visible={isOpen}
        onClose={() => setOpen(false)}
        date={parseDate(date || getInitialDateTimeForm(), 'YYYY-MM-DD HH:mm').toDate()}
        onSelect={choose}
        mode={datepickerMode}
      />
    </>
  );
};
