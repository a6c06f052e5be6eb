import {useRef} from 'react';
import {closeModal} from '@/components/modals/closeModal';
import {Dialog} from '@/components/modals/Dialog';
import type {ScreenProps} from '@/navigation';
import type {Screens} from '@/navigation/Screens';
import {Colors} from '@/theme';
import {useOnClosed} from './frame/useOnClosed';

/** Asks yes or no, and tells the answer once it is gone. Closed in any other way, it is a no. */
export function ConfirmModal({
  componentId,
  title,
  confirm,
  cancel,
}: ScreenProps<typeof Screens.ConfirmModal>) {
  const firstAnswer = useRef<'yes' | 'no'>(undefined);
  useOnClosed(() => (firstAnswer.current === 'yes' ? confirm : cancel)?.());

  function close(answer: 'yes' | 'no') {
    firstAnswer.current ??= answer;
    closeModal(componentId);
  }

  return (
    <Dialog
      role="alertdialog"
      title={title}
      backdropColor="#00000066"
      onPressClose={() => close('no')}
      buttons={[
        {title: 'Đồng ý', enabledColor: Colors.primaryA500, onPress: () => close('yes')},
        {title: 'Hủy', isSecondary: true, onPress: () => close('no')},
      ]}
    />
  );
}
