import {StyleSheet} from 'react-native';
import {Clock} from '@/components/elements/Clock';
import {theme} from '@/theme';

type FooterProps = {minutesLeft: number; onTimeOut: () => void};

/** The clock in the lower right corner of a timed test. Other exercises have none. */
export const Footer = ({minutesLeft, onTimeOut}: FooterProps) => (
  <Clock time={minutesLeft} onTimeout={onTimeOut} style={styles.corner} textStyle={styles.time} />
);

const styles = StyleSheet.create({
  corner: {position: 'absolute', right: 16, bottom: 24, pointerEvents: 'none'},
  time: {color: theme.PRIMARY_COLOR},
});
