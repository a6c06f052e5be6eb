/*
 * Puts a question or notice to the user as both the dialog's label and its framed message, above
 * one or two stacked buttons. The ways out all go through closeModal with this modal's componentId
 * and differ only in the callback handed along: onComplete, onBack or none.
 */
import {StyleSheet, Text, View} from 'react-native';
import {closeModal} from '@/components/modals/closeModal';
import {Dialog} from '@/components/modals/Dialog';
import type {ScreenProps} from '@/navigation';
import type {Screens} from '@/navigation/Screens';
import {Colors, Typography} from '@/theme';

/** Asks whether a practice is done, or tells why it can't begin yet. */
export function ModalConfirmCompletePractice({
  componentId,
  title = 'Bạn đã hoàn thành bài tập chưa?',
  completeText = 'Đã hoàn thành',
  onComplete,
  onBack,
}: ScreenProps<typeof Screens.ModalConfirmCompletePractice>) {
  const close = () => closeModal(componentId);
  // This button is added only when the caller gave onBack; otherwise the dialog has a single
  // button. The backdrop and the close control pass no callback, so dismissing that way runs
  // neither onComplete nor onBack.
  const later = {
    title: 'Để sau',
    enabledColor: Colors.white500,
    style: styles.later,
    textStyle: styles.laterText,
    onPress: () => closeModal(componentId, onBack),
  };
  return (
    <Dialog
      label={title}
      picture={require('@assets/imgs/practice/img_confirm_complete.webp')}
      onPressBackdrop={close}
      onPressClose={close}
      stacksButtons
      buttons={[
        {title: completeText, onPress: () => closeModal(componentId, onComplete)},
        ...(onBack ? [later] : []),
      ]}
    >
      <View style={styles.frame}>
        <Text style={styles.message}>{title}</Text>
      </View>
    </Dialog>
  );
}

const styles = StyleSheet.create({
  frame: {
    padding: 12,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderRadius: 12,
    borderColor: Colors.primaryB200,
  },
  message: {...Typography['16m'], textAlign: 'center', color: Colors.ink900},
  later: {borderWidth: 1, borderColor: Colors.primaryB300},
  laterText: {color: Colors.primaryB500},
});
