import {useState} from 'react';
import {DateDialog, DateWheels, hasDateDialog} from '@/platform/datePicker';
import {Colors} from '@/theme';
import {DatePickerSheet} from './DatePickerSheet';
import {dateOf, dayOf} from './days';
import type {DatePickerProps} from './types';

/** The phone's own control: a dialog on Android, wheels on our sheet on an iPhone. */
export function DatePicker({title, initial, bounds, onConfirm, onCancel}: DatePickerProps) {
  const [value, setValue] = useState(() => dateOf(initial));
  const dates = {value, minimumDate: dateOf(bounds.first), maximumDate: dateOf(bounds.last)};
  if (hasDateDialog) {
    return (
      <DateDialog
        {...dates}
        confirmLabel="Xong"
        cancelLabel="Hủy"
        onConfirm={date => onConfirm(dayOf(date))}
        onCancel={onCancel}
      />
    );
  }
  return (
    <DatePickerSheet title={title} onConfirm={() => onConfirm(dayOf(value))} onCancel={onCancel}>
      <DateWheels {...dates} textColor={Colors.ink900} onChange={setValue} />
    </DatePickerSheet>
  );
}
