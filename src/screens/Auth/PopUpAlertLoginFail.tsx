/*
 * Shows a failure message beside a drawn error icon, in a dialog that a press on OK or on the
 * backdrop closes.
 */
import {StyleSheet, Text, View} from 'react-native';
import Svg, {Path} from 'react-native-svg';
import {closeModal} from '@/components/modals/closeModal';
import {Dialog} from '@/components/modals/Dialog';
import type {ScreenProps} from '@/navigation/params';
import type {Screens} from '@/navigation/Screens';
import {Colors, Typography} from '@/theme';
import {scale} from '@/utils/scaling';

/**
 * The paths are drawn on a grid of 38 by 38, which the view box fits to the scaled size, so their
 * numbers stay the same on every screen. The first is the disc, the second the exclamation mark.
 */
const ErrorIcon = () => (
  <Svg width={scale(38)} height={scale(38)} viewBox="0 0 38 38" style={styles.icon}>
    <Path fill={Colors.red100} d="M19 0a19 19 0 1 0 0 38 19 19 0 0 0 0-38Z" />
    <Path
      fill={Colors.red500}
      d="M17 9h4l-.6 13h-2.8ZM19 24.5a2.3 2.3 0 1 0 0 4.6 2.3 2.3 0 0 0 0-4.6Z"
    />
  </Svg>
);

/** Says why signing in with an account of another service failed. */
export function PopUpAlertLoginFail({
  componentId,
  message,
}: ScreenProps<typeof Screens.PopUpAlertLoginFail>) {
  // Both ways out share this, so neither leaves the dialog in a different state.
  const close = () => closeModal(componentId);
  return (
    <Dialog
      role="alertdialog"
      label={message}
      backdropColor="rgba(0,0,0,0.6)"
      onPressBackdrop={close}
      buttons={[{title: 'OK', enabledColor: Colors.primaryA500, onPress: close}]}
    >
      <View style={styles.row}>
        <ErrorIcon />
        <Text style={styles.message}>{message}</Text>
      </View>
    </Dialog>
  );
}

/**
 * The text may shrink and the icon may not: a long message wraps instead of squeezing the icon.
 */
const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', gap: 12},
  icon: {flexShrink: 0},
  message: {...Typography['16r'], flexShrink: 1, color: Colors.black},
});
