import {StyleSheet, Text} from 'react-native';
import {Typography} from '@/theme';
import {convertLabelTimePlayer} from '@/utils/timing';
import {duration, progress} from './position';

export function TimeText() {
  const currentTime = progress.use()?.currentTime ?? 0;
  return (
    <Text style={styles.current}>
      {convertLabelTimePlayer(currentTime)}{' '}
      <Text style={styles.total}>/ {convertLabelTimePlayer(duration.use() ?? 0)}</Text>
    </Text>
  );
}

const styles = StyleSheet.create({
  current: {...Typography['12m'], color: '#FFFFFF'},
  total: {color: '#c5c5c5'},
});
