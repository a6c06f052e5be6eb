/*
 * Offers two ways on from a spin that the points don't cover. The wheel's page reports the
 * shortage and WheelSpinWeb opens this dialog with no data, so nothing is computed or read here.
 * The backdrop, the close control and the second button share one handler, while the first button
 * also leads to the study tab.
 */
import {StyleSheet, Text, View} from 'react-native';
import {closeModal} from '@/components/modals/closeModal';
import {Dialog} from '@/components/modals/Dialog';
import {APP_BOTTOM_TAB_INDEX} from '@/config/constants/navigation';
import type {ScreenProps} from '@/navigation';
import {openTabAnew} from '@/navigation/routing/openTabAnew';
import type {Screens} from '@/navigation/Screens';
import {Colors, Typography} from '@/theme';
import {WHEEL_BACKDROP} from '../dialogLook';

/** Tells the user that her points don't pay for a spin, and where to earn more. */
export function ModalWheelSpinFail({componentId}: ScreenProps<typeof Screens.ModalWheelSpinFail>) {
  // The id is that of this dialog, so the rewards page beneath stays as it was.
  const close = () => closeModal(componentId);
  // Closes before the tab is opened, so that the dialog isn't left lying over the study tab. The
  // close is not awaited.
  function goStudying() {
    close();
    openTabAnew(APP_BOTTOM_TAB_INDEX.study);
  }

  // Both buttons have the same size and differ only in colour and border, which marks earning
  // points as the main choice.
  return (
    <Dialog
      label="Không đủ điểm"
      backdropColor={WHEEL_BACKDROP}
      onPressBackdrop={close}
      onPressClose={close}
      picture={require('@assets/imgs/loyalty/too_few_points.webp')}
      pictureStyle={styles.picture}
      cardStyle={styles.card}
      stacksButtons
      buttons={[
        {
          title: 'Săn điểm thưởng',
          onPress: goStudying,
          enabledColor: Colors.brandA,
          style: styles.button,
          textStyle: Typography['14m'],
        },
        {
          title: 'Quay lại',
          onPress: close,
          enabledColor: Colors.white500,
          style: [styles.button, styles.back],
          textStyle: styles.backText,
        },
      ]}
    >
      <View style={styles.box}>
        <Text style={styles.text}>
          Bạn không đủ điểm để thực hiện lượt quay này. Hãy hoàn thành bài học để tích thêm điểm
          nhé!
        </Text>
      </View>
    </Dialog>
  );
}

/**
 * The negative margin makes the card 8 wider on each side than the dialog would lay it out.
 */
const styles = StyleSheet.create({
  card: {marginHorizontal: -8, borderRadius: 10},
  picture: {width: 143, height: 115, marginVertical: 8},
  box: {
    marginBottom: 12,
    padding: 16,
    borderWidth: 2,
    borderStyle: 'dashed',
    borderColor: Colors.ink50,
    borderRadius: 8,
  },
  text: {...Typography['14m'], textAlign: 'center', color: Colors.ink900},
  button: {alignSelf: 'center', width: 259, height: 39},
  back: {borderWidth: 1, borderColor: Colors.ink50},
  backText: {...Typography['14m'], color: Colors.ink400},
});
