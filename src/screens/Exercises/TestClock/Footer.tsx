import {StyleSheet} from 'react-native';
import {Clock} from '@/components/elements/Clock';
import {EXERCISE_TYPE} from '@/config/constants/practices';
import {theme} from '@/theme';

type FooterProps = {
  /** In minutes. */
  timeLimit?: number | null;
  exerciseType?: number | null;
  onTimeOut: () => void;
};

/** The clock in the lower right corner of a timed test. Other exercises have none. */
export function Footer({timeLimit, exerciseType, onTimeOut}: FooterProps) {
  if (!timeLimit || exerciseType !== EXERCISE_TYPE.test) return null;
  return (
    <Clock time={timeLimit} onTimeout={onTimeOut} style={styles.corner} textStyle={styles.time} />
  );
}

const styles = StyleSheet.create({
  corner: {position: 'absolute', right: 16, bottom: 24, pointerEvents: 'none'},
  time: {color: theme.PRIMARY_COLOR},
});
