// The phone's own control for a date.
import DateTimePicker, {DateTimePickerAndroid} from '@react-native-community/datetimepicker';
import {useEffect, useEffectEvent} from 'react';
import {Platform} from 'react-native';
import {inFront} from '../returns';

type Dates = {value: Date; minimumDate: Date; maximumDate: Date};

/** Android asks in a dialog of its own. An iPhone has wheels, which need a sheet to lie on. */
export const hasDateDialog = Platform.OS === 'android';

type DateDialogProps = Dates & {
  confirmLabel: string;
  cancelLabel: string;
  onConfirm: (date: Date) => void;
  onCancel: () => void;
};

/** A dialog that is closed in the background counts as open for good, and Android opens no other. */
const closeInFront = () =>
  inFront(() => {
    DateTimePickerAndroid.dismiss('date').catch(() => {});
  });

/** Open for as long as it is drawn. */
export function DateDialog({
  confirmLabel,
  cancelLabel,
  onConfirm,
  onCancel,
  ...dates
}: DateDialogProps) {
  const confirm = useEffectEvent(onConfirm);
  const cancel = useEffectEvent(onCancel);
  // The library's own component would turn the dialog back to `value` whenever it is drawn again.
  const open = useEffectEvent(() =>
    DateTimePickerAndroid.open({
      ...dates,
      display: 'spinner',
      positiveButton: {label: confirmLabel},
      negativeButton: {label: cancelLabel},
      onValueChange: (_event, date) => confirm(date),
      onDismiss: () => cancel(),
      onError: () => cancel(),
    }),
  );
  useEffect(() => {
    inFront(() => open());
    return closeInFront;
  }, []);
  return null;
}

type DateWheelsProps = Dates & {textColor: string; onChange: (date: Date) => void};

export const DateWheels = ({onChange, ...dates}: DateWheelsProps) => (
  <DateTimePicker
    {...dates}
    display="spinner"
    locale="vi-VN"
    themeVariant="light"
    onValueChange={(_event, date) => onChange(date)}
    style={{alignSelf: 'center'}}
  />
);
