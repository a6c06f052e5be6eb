/*
 * Shows a dialog with one date field and gives the picked date to its opener. It saves and
 * computes nothing itself. There are two ways out: finishing passes the date to `onComplete`,
 * while the backdrop and the cross go with `onBack`.
 */
import {useState} from 'react';
import {StyleSheet} from 'react-native';
import {ItemPickDate} from '@/components/elements/ItemPickDate';
import {closeModal} from '@/components/modals/closeModal';
import {Dialog} from '@/components/modals/Dialog';
import type {ScreenProps} from '@/navigation';
import type {Screens} from '@/navigation/Screens';
import {WINDOWS} from '../dates';

const LABEL = 'Ngày đầu kỳ kinh gần nhất';

/** Asks for the first day of the last period. Its opener works out the due date. */
export function ModalInputDueDate({
  componentId,
  onComplete,
  onBack,
}: ScreenProps<typeof Screens.ModalInputDueDate>) {
  // Starts empty, which keeps the button disabled until a date is picked.
  const [date, setDate] = useState('');
  const close = () => closeModal(componentId, onBack);

  return (
    <Dialog
      label={LABEL}
      text="Vui lòng nhập ngày đầu tiên của kỳ kinh nguyệt gần nhất của mẹ:"
      onPressBackdrop={close}
      onPressClose={close}
      contentStyle={styles.belowCross}
      buttons={[
        {
          title: 'TÍNH NGÀY DỰ SINH',
          disabled: !date,
          // The date travels in the callback given to `closeModal`, in the place where `close`
          // puts `onBack`, so one closing never hands over both.
          onPress: () => closeModal(componentId, () => onComplete?.(date)),
        },
      ]}
    >
      <ItemPickDate
        aria-label={LABEL}
        value={date}
        getDate={setDate}
        datesNow={WINDOWS.lastPeriod}
      />
    </Dialog>
  );
}

/**
 * Keeps the text clear of the cross at the top of the dialog.
 */
const styles = StyleSheet.create({belowCross: {paddingTop: 48}});
