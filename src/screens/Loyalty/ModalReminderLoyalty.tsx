/*
 * Stands between a lesson and the way out of it. It decides nothing itself: both answers close the
 * dialog, and what follows is handed to closeModal as a callback, either the caller's onStay or a
 * pop of the lesson's screen. Two ids are therefore in play, the dialog's own and that of the
 * screen beneath.
 */
import {StyleSheet, Text} from 'react-native';
import {closeModal} from '@/components/modals/closeModal';
import {Dialog} from '@/components/modals/Dialog';
import {Navigation, type ScreenProps} from '@/navigation';
import type {Screens} from '@/navigation/Screens';
import {Colors, Typography, theme} from '@/theme';
import {scale} from '@/utils/scaling';
import {BACKDROP, mainButton} from './dialogLook';

/** Asks a mother who leaves a lesson early to see it through. */
export function ModalReminderLoyalty({
  componentId,
  componentIdParent,
  onStay,
}: ScreenProps<typeof Screens.ModalReminderLoyalty>) {
  // Also serves the backdrop, so a stray tap beside the card keeps her in the lesson.
  const stay = () => closeModal(componentId, onStay);
  // The pop takes the parent's id, as the dialog's own would not remove the lesson. A failed pop
  // is ignored.
  const leave = () =>
    closeModal(componentId, () => Navigation.pop(componentIdParent).catch(() => {}));

  // The shared look is spread first, so the title, handler and style that follow it win over any
  // it brings.
  return (
    <Dialog
      label="Mẹ chưa học xong"
      picture={require('@assets/imgs/loyalty/reminder.webp')}
      pictureStyle={styles.picture}
      backdropColor={BACKDROP}
      onPressBackdrop={stay}
      cardStyle={styles.card}
      stacksButtons
      buttons={[
        {...mainButton, title: 'Học tiếp', onPress: stay, style: styles.button},
        {
          title: 'Thoát',
          onPress: leave,
          enabledColor: Colors.white500,
          style: [styles.button, styles.leave],
          textStyle: styles.leaveText,
        },
      ]}
    >
      <Text style={styles.text}>
        Mỗi bài học đều rất quan trọng với sự phát triển của con. Mẹ hãy xem hết bài học nhé!
      </Text>
    </Dialog>
  );
}

/**
 * The picture scales with the screen, while the buttons keep a fixed height of 48.
 */
const styles = StyleSheet.create({
  card: {borderRadius: 20},
  picture: {width: scale(120), height: scale(120), marginBottom: 8},
  text: {
    ...Typography['14r'],
    padding: 12,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderRadius: 8,
    borderColor: theme.BACKGROUND_COLOR,
    textAlign: 'center',
    color: Colors.ink900,
  },
  button: {height: 48, borderRadius: 30},
  leave: {borderWidth: 1, borderColor: theme.BACKGROUND_COLOR},
  leaveText: {...Typography['16b'], color: theme.SECONDARY_TEXT_COLOR},
});
