/*
 * Shows a fixed warning heading and headline with the caller's own warning text, above two stacked
 * buttons. The type picks only the wording of the buttons; what they do is the same for both
 * types. Each button closes the modal and hands its callback to closeModal, while a press on the
 * backdrop closes it with no callback.
 */
import {Image} from 'expo-image';
import {StyleSheet, Text} from 'react-native';
import {closeModal} from '@/components/modals/closeModal';
import {Dialog} from '@/components/modals/Dialog';
import type {ScreenProps} from '@/navigation';
import type {Screens} from '@/navigation/Screens';
import {Colors, Typography} from '@/theme';
import {scale} from '@/utils/scaling';

const BEFORE = {confirm: 'QUAY LẠI', back: 'TIẾP TỤC THỰC HÀNH'};
const AFTER = {confirm: 'QUAY LẠI NGÀY ĐÚNG', back: 'ĐÃ HIỂU'};

/** Warns that a practice does not suit the child's stage. */
export function ModalWarningPregnancyPractice({
  componentId,
  type = 1,
  warning,
  onConfirm,
  onBack,
}: ScreenProps<typeof Screens.ModalWarningPregnancyPractice>) {
  // A missing type defaults to 1 and gets BEFORE; any other value, such as 2 or null, gets AFTER.
  const labels = type === 1 ? BEFORE : AFTER;
  return (
    <Dialog
      role="alertdialog"
      label="CẢNH BÁO"
      onPressBackdrop={() => closeModal(componentId)}
      stacksButtons
      buttons={[
        {
          title: labels.confirm,
          enabledColor: Colors.primaryA500,
          // The confirm button is the one that leads back, in both wordings. Carrying on with the
          // practice, 'TIẾP TỤC THỰC HÀNH', runs onBack despite that name.
          onPress: () => closeModal(componentId, onConfirm),
        },
        {title: labels.back, isSecondary: true, onPress: () => closeModal(componentId, onBack)},
      ]}
    >
      <Image
        source={require('@assets/imgs/practice/img_background_modal_warning.webp')}
        contentFit="fill"
        style={styles.ground}
      />
      <Text role="heading" style={styles.heading}>
        CẢNH BÁO
      </Text>
      <Image
        source={require('@assets/imgs/practice/img_modal_warning.webp')}
        style={styles.picture}
      />
      <Text style={styles.headline}>Bài tập chưa phù hợp với sự phát triển của con!</Text>
      <Text style={styles.warning}>{warning}</Text>
    </Dialog>
  );
}

/**
 * The ground lies outside the layout flow and is rendered first, so the heading, picture and texts
 * paint over it.
 */
const styles = StyleSheet.create({
  ground: {position: 'absolute', left: 0, right: 0, bottom: 0, height: 90},
  heading: {...Typography['20b'], textAlign: 'center', color: Colors.red500},
  picture: {alignSelf: 'center', width: scale(120), height: scale(120)},
  headline: {...Typography['16b'], textAlign: 'center', color: Colors.ink900},
  warning: {...Typography['14r'], textAlign: 'center', color: Colors.ink900},
});
