// The sheet that a date is picked on: three wheels within reach of the thumb.
import {useEffect, useState} from 'react';
import {Modal, StyleSheet, Text, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {Touchable} from '@/components/elements/Touchable';
import {onMoved} from '@/navigation/unlessMoved';
import {host} from '@/platform/navigation';
import {Colors, Typography, theme} from '@/theme';
import {type Bounds, choicesAt, type Day, nearestDay} from './days';
import {ROW_HEIGHT, WHEEL_HEIGHT, Wheel} from './Wheel';

type DatePickerSheetProps = {
  title: string;
  initial: Day;
  bounds: Bounds;
  onConfirm: (day: Day) => void;
  onCancel: () => void;
};

const WHEELS = [
  ['day', 'Ngày'],
  ['month', 'Tháng'],
  ['year', 'Năm'],
] as const;

export function DatePickerSheet(props: DatePickerSheetProps) {
  const {title, initial, bounds, onConfirm, onCancel} = props;
  // A turn of the year may make the 29th of February the 28th; the next turn brings the 29th back.
  const [wanted, setWanted] = useState(initial);
  const shown = nearestDay(wanted, bounds);
  const choices = choicesAt(shown, bounds);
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
  // The sheet would cover the screen that a tapped notification opens.
  useEffect(() => onMoved(onCancel), [onCancel]);

  return (
    <Modal transparent statusBarTranslucent animationType="slide" onRequestClose={onCancel}>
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
        <View style={styles.names}>
          {WHEELS.map(([part, name]) => (
            <Text key={part} aria-hidden style={styles.name}>
              {name}
            </Text>
          ))}
        </View>
        <View style={styles.wheels}>
          <View style={styles.band} />
          {WHEELS.map(([part, name]) => (
            <Wheel
              key={part}
              label={name}
              choices={choices[part]}
              value={shown[part]}
              onChange={value => setWanted(current => ({...current, [part]: value}))}
            />
          ))}
        </View>
        <View style={styles.buttons}>
          <Touchable onPress={onCancel} style={styles.button}>
            <Text style={styles.cancel}>Hủy</Text>
          </Touchable>
          <Touchable onPress={() => onConfirm(shown)} style={[styles.button, styles.main]}>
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
  names: {flexDirection: 'row', marginTop: 12},
  name: {...Typography['12r'], flex: 1, color: Colors.ink400, textAlign: 'center'},
  wheels: {flexDirection: 'row', height: WHEEL_HEIGHT},
  band: {
    position: 'absolute',
    top: (WHEEL_HEIGHT - ROW_HEIGHT) / 2,
    left: 0,
    right: 0,
    height: ROW_HEIGHT,
    borderRadius: 12,
    backgroundColor: Colors.primaryB50,
  },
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
