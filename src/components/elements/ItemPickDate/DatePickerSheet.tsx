// The sheet that a date is picked on, within reach of the thumb.
import {type ReactNode, useEffect} from 'react';
import {Modal, StyleSheet, Text, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {Touchable} from '@/components/elements/Touchable';
import {host} from '@/platform/navigation';
import {Colors, Typography, theme} from '@/theme';

type DatePickerSheetProps = {
  title: string;
  onConfirm: () => void;
  onCancel: () => void;
  children: ReactNode;
};

export function DatePickerSheet({title, onConfirm, onCancel, children}: DatePickerSheetProps) {
  const {bottom} = useSafeAreaInsets();

  // The browser's back button belongs to the navigation host, which doesn't know of this sheet.
  useEffect(
    () =>
      host.onBackPressed(() => {
        onCancel();
        return true;
      }),
    [onCancel],
  );

  return (
    <Modal transparent animationType="slide" onRequestClose={onCancel}>
      {/* No button: the focus of a sheet that opens goes to the first one. */}
      <View
        aria-hidden
        onStartShouldSetResponder={() => true}
        onResponderRelease={onCancel}
        style={styles.outside}
      />
      <View style={[styles.sheet, {paddingBottom: 16 + bottom}]}>
        <Text role="heading" style={styles.title}>
          {title}
        </Text>
        {children}
        <View style={styles.buttons}>
          <Touchable onPress={onCancel} style={styles.button}>
            <Text style={styles.cancel}>Hủy</Text>
          </Touchable>
          <Touchable onPress={onConfirm} style={[styles.button, styles.main]}>
            <Text style={styles.confirm}>Xong</Text>
          </Touchable>
        </View>
      </View>
    </Modal>
  );
}

const styles = StyleSheet.create({
  outside: {flex: 1, backgroundColor: theme.BACKGROUND_COLOR_TRANSPARENT},
  sheet: {backgroundColor: Colors.white500, paddingTop: 20, paddingHorizontal: 16},
  title: {...Typography['16b'], color: Colors.ink900, textAlign: 'center'},
  buttons: {flexDirection: 'row', gap: 12, marginTop: 12},
  button: {
    flex: 1,
    minHeight: 48,
    borderRadius: 24,
    alignItems: 'center',
    justifyContent: 'center',
  },
  main: {flex: 2, backgroundColor: Colors.primaryB300},
  cancel: {...Typography['16m'], color: Colors.ink400},
  confirm: {...Typography['16m'], color: Colors.white500},
});
