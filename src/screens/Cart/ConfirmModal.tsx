import {closeModal} from '@/components/modals/closeModal';
import {Dialog} from '@/components/modals/Dialog';
import type {ScreenProps} from '@/navigation';
import type {Screens} from '@/navigation/Screens';
import {Colors} from '@/theme';

/** Asks yes or no, and tells the answer once it is gone. Its cross tells nothing. */
export const ConfirmModal = ({
  componentId,
  title,
  confirm,
  cancel,
}: ScreenProps<typeof Screens.ConfirmModal>) => (
  <Dialog
    role="alertdialog"
    title={title}
    backdropColor="#00000066"
    onPressClose={() => closeModal(componentId)}
    buttons={[
      {
        title: 'Đồng ý',
        enabledColor: Colors.primaryA500,
        onPress: () => closeModal(componentId, confirm),
      },
      {title: 'Hủy', isSecondary: true, onPress: () => closeModal(componentId, cancel)},
    ]}
  />
);
