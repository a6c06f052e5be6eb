import {useState} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import {Colors, Typography} from '@/theme';
import {DatePickerSheet} from './DatePickerSheet';
import {choicesAt, nearestDay} from './days';
import type {DatePickerProps} from './types';
import {ROW_HEIGHT, WHEEL_HEIGHT, Wheel} from './Wheel.web';

const WHEELS = [
  ['day', 'Ngày'],
  ['month', 'Tháng'],
  ['year', 'Năm'],
] as const;

/** Three wheels of our own: an iPhone's browser ignores the bounds of its date field. */
export function DatePicker({title, initial, bounds, onConfirm, onCancel}: DatePickerProps) {
  // A turn of the year may make the 29th of February the 28th; the next turn brings the 29th back.
  const [wanted, setWanted] = useState(initial);
  const shown = nearestDay(wanted, bounds);
  const choices = choicesAt(shown, bounds);

  const turn = (part: keyof typeof choices, value: number) =>
    setWanted(current => ({...nearestDay(current, bounds), day: current.day, [part]: value}));

  return (
    <DatePickerSheet title={title} onConfirm={() => onConfirm(shown)} onCancel={onCancel}>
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
            onChange={value => turn(part, value)}
          />
        ))}
      </View>
    </DatePickerSheet>
  );
}

const styles = StyleSheet.create({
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
});
