/*
 * Draws a clock that a tap pauses or resumes, and a button at the far end. The paused state
 * belongs to the caller: a tap reports through onPausedTest, and the new value comes back as a
 * prop. On pausing, the stop dialog opens with the same callback, so that it can set the test
 * running again.
 */
import {StyleSheet, View} from 'react-native';
import type {ExerciseRecord} from '@/api/exercises/records';
import {Button} from '@/components/elements/Button';
import {Clock} from '@/components/elements/Clock';
import {FontIcon} from '@/components/elements/FontIcon';
import {TapArea} from '@/components/elements/TapArea';
import {EXERCISE_TYPE} from '@/config/constants/practices';
import {pushModal} from '@/navigation';
import {Screens} from '@/navigation/Screens';
import {Colors, Typography, theme} from '@/theme';

type HeaderTestProps = {
  exercise: ExerciseRecord;
  isShowResult?: boolean;
  /**
   * Must be the current value, since it decides whether a tap opens the dialog, which icon is
   * shown and whether the clock runs.
   */
  paused: boolean;
  /** Switches between paused and running. */
  onPausedTest: () => void;
  onTimeOut?: () => void;
  /**
   * Called under both labels of the button, so the caller has to tell leaving a result from
   * handing in.
   */
  onPressSubmit?: () => void;
};

/** The header of a test whose clock can be paused. No screen shows it at present. */
export function HeaderTest(props: HeaderTestProps) {
  const {exercise, isShowResult, paused, onPausedTest, onTimeOut, onPressSubmit} = props;

  function onPressClock() {
    // Tests the value from before the switch: a running test opens the dialog and is then paused,
    // while a paused one just resumes.
    if (!paused) pushModal(Screens.ModalStopTest, {onPause: onPausedTest}).catch(() => {});
    onPausedTest();
  }

  // The clock appears only for a test that is still being taken. Its time is in minutes, and a
  // missing limit counts as 0.
  return (
    <View style={styles.header}>
      {exercise.type === EXERCISE_TYPE.test && !isShowResult && (
        <TapArea aria-label={paused ? 'Tiếp tục' : 'Tạm dừng'} onPress={onPressClock}>
          <TestCountDown time={exercise.timeLimit ?? 0} paused={paused} onTimeout={onTimeOut} />
        </TapArea>
      )}
      <Button
        label={isShowResult ? 'Trở về' : 'Kết thúc'}
        onPress={onPressSubmit}
        style={styles.end}
        labelStyle={styles.endLabel}
      />
    </View>
  );
}

/**
 * The icon stands for what a tap will do, not for the present state: play while paused, pause
 * while running.
 */
const TestCountDown = (clock: {time: number; paused: boolean; onTimeout?: () => void}) => (
  <View style={styles.countDown}>
    <View style={styles.badge}>
      <FontIcon name={clock.paused ? 'ic-play' : 'ic-pause'} size={12} color={Colors.white500} />
    </View>
    <Clock {...clock} />
  </View>
);

/**
 * The automatic left margin keeps the button at the right edge even when there is no clock beside
 * it.
 */
const styles = StyleSheet.create({
  header: {height: 56, flexDirection: 'row', alignItems: 'center', paddingHorizontal: 16},
  countDown: {height: 48, flexDirection: 'row', alignItems: 'center'},
  badge: {
    width: 24,
    height: 24,
    borderRadius: 12,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: theme.PRIMARY_COLOR,
  },
  end: {height: 48, marginLeft: 'auto'},
  endLabel: {...Typography['14b'], color: theme.ORANGE_TEXT_COLOR},
});
