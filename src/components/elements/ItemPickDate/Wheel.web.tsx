import {useEffect, useEffectEvent, useRef} from 'react';
import {Pressable, ScrollView, StyleSheet, Text, View} from 'react-native';
import {snapping} from '@/components/lists/snapping';
import {Colors, Typography} from '@/theme';
import {twoDigits} from '@/utils/timing';
import {useWheelKeys} from './useWheelKeys.web';

type WheelProps = {
  label: string;
  choices: number[];
  value: number;
  onChange: (value: number) => void;
};

export const ROW_HEIGHT = 44;
const ROWS_BESIDE = 2;
export const WHEEL_HEIGHT = (2 * ROWS_BESIDE + 1) * ROW_HEIGHT;

/** Without a scroll event for so long, the wheel has come to rest. */
const REST = 150;

/** Numbers that turn under the thumb; the one in the middle is the chosen one. */
export function Wheel({label, choices, value, onChange}: WheelProps) {
  const scrollView = useRef<ScrollView>(null);
  const offset = useRef(0);
  const turning = useRef<ReturnType<typeof setTimeout>>(undefined);
  const index = Math.max(choices.indexOf(value), 0);
  const restingPlace = index * ROW_HEIGHT;

  const align = useEffectEvent(() => {
    if (turning.current || offset.current === restingPlace) return;
    offset.current = restingPlace;
    scrollView.current?.scrollTo({y: restingPlace, animated: false});
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: a change of either moves the rows
  useEffect(() => align(), [restingPlace, choices.length]);
  useEffect(() => () => clearTimeout(turning.current), []);
  const comeToRest = useEffectEvent(() => {
    turning.current = undefined;
    align();
  });

  function onTurned(y: number) {
    // The wheel's own moves are reported too, some of them late.
    if (Math.abs(y - offset.current) < 1) return;
    offset.current = y;
    clearTimeout(turning.current);
    turning.current = setTimeout(() => comeToRest(), REST);
    const row = Math.min(Math.max(Math.round(y / ROW_HEIGHT), 0), choices.length - 1);
    const chosen = choices[row];
    if (chosen !== undefined && chosen !== value) onChange(chosen);
  }

  function step(by: number) {
    const next = choices[index + by];
    if (next !== undefined) onChange(next);
  }
  const keys = useWheelKeys({choices, step, onChange});

  return (
    <View
      {...keys}
      role="slider"
      aria-label={label}
      aria-valuemin={choices[0]}
      aria-valuemax={choices.at(-1)}
      aria-valuenow={value}
      aria-valuetext={String(value)}
      style={styles.wheel}
    >
      <ScrollView
        ref={scrollView}
        contentContainerStyle={styles.rows}
        onScroll={({nativeEvent}) => onTurned(nativeEvent.contentOffset.y)}
        scrollEventThrottle={16}
        showsVerticalScrollIndicator={false}
        tabIndex={-1}
        style={snapping.list('y')}
      >
        {choices.map((choice, row) => (
          <Pressable
            key={choice}
            tabIndex={-1}
            onPress={() => scrollView.current?.scrollTo({y: row * ROW_HEIGHT, animated: true})}
            style={[styles.row, snapping.item('center')]}
          >
            <Text style={[styles.choice, choice === value && styles.chosen]}>
              {twoDigits(choice)}
            </Text>
          </Pressable>
        ))}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  wheel: {flex: 1, height: WHEEL_HEIGHT, borderRadius: 8},
  rows: {paddingVertical: ROWS_BESIDE * ROW_HEIGHT},
  row: {height: ROW_HEIGHT, alignItems: 'center', justifyContent: 'center'},
  choice: {...Typography['20r'], color: Colors.ink400},
  chosen: {...Typography['20b'], color: Colors.ink900},
});
