/*
 * Shows a sheet with two answers and a cross, and closes itself whichever is pressed. It submits
 * nothing on its own: the left button hands onBack to closeModal, the right one hands over
 * onComplete. The cross and the dismissal of the sheet hand over nothing, so they end in neither
 * callback and whoever opened the modal is not told of an answer.
 */
import {Image} from 'expo-image';
import {StyleSheet, Text, View} from 'react-native';
import {ActionButton} from '@/components/elements/ActionButton';
import {Button} from '@/components/elements/Button';
import {closeModal} from '@/components/modals/closeModal';
import {Sheet} from '@/components/modals/Sheet';
import type {ScreenProps} from '@/navigation/params';
import type {Screens} from '@/navigation/Screens';
import {Colors, Typography, theme} from '@/theme';

/** Asks a learner who leaves a practice whether she wants to hand it in. */
export function ModalEndEnglishChatBox({
  componentId,
  onBack,
  onComplete,
}: ScreenProps<typeof Screens.ModalEndEnglishChatBox>) {
  // Returns a handler instead of closing at once, so it has to be called while rendering:
  // close(onBack) gives the function for onPress. Passing close itself would merely build a
  // handler on each press and close nothing.
  const close = (then?: () => void) => () => closeModal(componentId, then);
  return (
    <Sheet dismissModal={close()}>
      <View style={styles.content}>
        <Image source={require('@assets/imgs/english/end_challenge.webp')} style={styles.picture} />
        <Text role="heading" style={styles.title}>
          Kết thúc thử thách?
        </Text>
        <Text style={styles.text}>Bạn có muốn hoàn thành và thoát làm bài?</Text>
        <View style={styles.buttons}>
          <ActionButton
            title="Bỏ qua"
            onPress={close(onBack)}
            enabledColor={Colors.ink50}
            style={styles.button}
            textStyle={[styles.buttonText, styles.declining]}
          />
          <ActionButton
            title="Nộp"
            onPress={close(onComplete)}
            enabledColor={theme.PRIMARY_COLOR}
            style={styles.button}
            textStyle={styles.buttonText}
          />
        </View>
      </View>
      <Button icon="ic-close" iconSize={20} onPress={close()} style={styles.cross} />
    </Sheet>
  );
}

/**
 * Both buttons take an equal share of the row through flex. The cross is out of the flow and comes
 * after the content, so it lies over the corner without pushing the picture down.
 */
const styles = StyleSheet.create({
  content: {paddingTop: 16, paddingHorizontal: 20, gap: 8},
  picture: {alignSelf: 'center', width: 150, height: 120},
  title: {...Typography['20b'], textAlign: 'center', color: Colors.ink900},
  text: {...Typography['14r'], textAlign: 'center', color: Colors.ink900},
  buttons: {flexDirection: 'row', gap: 12},
  button: {flex: 1, width: 'auto', marginTop: 16},
  buttonText: Typography['14b'],
  declining: {color: Colors.ink900},
  cross: {position: 'absolute', top: 8, right: 4, width: 44, height: 44},
});
