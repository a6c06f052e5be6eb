/*
 * Congratulates on points that were already granted before it opened. The earned points come as a
 * prop and appear twice, on the badge and in the text, while the total is taken from a hook.
 * Nothing is added up here, so the two numbers have separate sources.
 */
import {ImageBackground} from 'expo-image';
import {StyleSheet, Text, View} from 'react-native';
import {useTotalPoints} from '@/components/loyalty/useTotalPoints';
import {closeModal} from '@/components/modals/closeModal';
import {Dialog} from '@/components/modals/Dialog';
import type {ScreenProps} from '@/navigation';
import type {Screens} from '@/navigation/Screens';
import {Colors, Typography} from '@/theme';
import {BACKDROP, mainButton} from './dialogLook';

/** Shows the points that a lesson or practice has just earned, and the new total. */
export function ModalSuccessLoyalty({
  componentId,
  points,
}: ScreenProps<typeof Screens.ModalSuccessLoyalty>) {
  // Read by the hook and not passed by the opener, so the dialog can show a newer total if one
  // arrives while it is open.
  const total = useTotalPoints();
  const close = () => closeModal(componentId);

  // The badge is only 58 wide, so its number shrinks with its length: 99 is still set in the large
  // type, 100 already in the small one.
  return (
    <Dialog
      label="Điểm thưởng"
      backdropColor={BACKDROP}
      onPressBackdrop={close}
      stacksButtons
      buttons={[{...mainButton, title: 'OK', onPress: close, style: styles.button}]}
    >
      <ImageBackground
        source={require('@assets/imgs/loyalty/points_background.webp')}
        style={styles.picture}
      >
        <ImageBackground
          source={require('@assets/imgs/loyalty/points_badge.webp')}
          style={styles.badge}
        >
          <Text style={[Typography[points < 100 ? '20b' : '14b'], styles.onGold]}>{points}</Text>
        </ImageBackground>
        <ImageBackground
          source={require('@assets/imgs/loyalty/total_plate.webp')}
          style={styles.plate}
        >
          <Text style={[Typography['14r'], styles.onGold]}>
            Tổng điểm <Text style={Typography['14b']}>{total}</Text>
          </Text>
        </ImageBackground>
      </ImageBackground>
      <View>
        <Text style={styles.text}>Chúc mừng bạn nhận được</Text>
        <Text style={[styles.text, styles.earned]}>+{points} điểm thưởng</Text>
      </View>
    </Dialog>
  );
}

/**
 * Without "as const" both values would widen to string, which the style types of React Native
 * don't accept once this is spread below.
 */
const centred = {alignItems: 'center', justifyContent: 'center'} as const;

/**
 * The heights add up to the picture: 19 + 58 for the badge and 12 + 43 for the plate make 132.
 * Changing one of them moves the plate off the lower edge.
 */
const styles = StyleSheet.create({
  picture: {alignSelf: 'center', alignItems: 'center', width: 250, height: 132},
  badge: {...centred, width: 58, height: 58, marginTop: 19},
  plate: {...centred, width: 185, height: 43, marginTop: 12},
  onGold: {color: '#9F6400'},
  text: {...Typography['14r'], textAlign: 'center', color: Colors.ink900},
  earned: {...Typography['14b'], color: Colors.primaryA500},
  button: {alignSelf: 'center', width: 96, height: 36, borderRadius: 30},
});
