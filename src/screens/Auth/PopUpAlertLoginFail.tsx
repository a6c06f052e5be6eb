import {Pressable, ScrollView, StyleSheet, Text, View} from 'react-native';
import Svg, {Path} from 'react-native-svg';
import {ActionButton} from '@/components/elements';
import {usePressDebounce} from '@/components/hooks/usePressDebounce';
import {Navigation} from '@/navigation';
import {Colors, Typography} from '@/theme';
import {scale} from '@/utils/scaling';

type PopUpAlertLoginFailProps = {componentId: string; message: string};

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
export function PopUpAlertLoginFail({componentId, message}: PopUpAlertLoginFailProps) {
  const close = usePressDebounce(() => {
    Navigation.dismissModal(componentId).catch(() => {});
  });
  return (
    <View role="alertdialog" aria-label={message} style={styles.window}>
      <Pressable accessible={false} tabIndex={-1} onPress={() => close()} style={styles.backdrop} />
      <View style={styles.card}>
        <ScrollView contentContainerStyle={styles.row}>
          <ErrorIcon />
          <Text style={styles.message}>{message}</Text>
        </ScrollView>
        <ActionButton
          title="OK"
          enabledColor={Colors.primaryA500}
          onPress={() => close()}
          style={styles.button}
          textStyle={styles.buttonText}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  window: {flex: 1, justifyContent: 'center', padding: 16},
  backdrop: {...StyleSheet.absoluteFill, backgroundColor: 'rgba(0,0,0,0.6)'},
  card: {
    maxHeight: '90%',
    padding: 20,
    borderRadius: 16,
    alignItems: 'center',
    backgroundColor: Colors.white500,
  },
  row: {flexDirection: 'row', alignItems: 'center', gap: 12},
  icon: {flexShrink: 0},
  message: {...Typography['16r'], flexShrink: 1, color: Colors.black},
  button: {width: scale(182), height: scale(42), marginTop: 20},
  buttonText: Typography['16b'],
});
