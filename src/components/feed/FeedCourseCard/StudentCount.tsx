/*
 * Writes how many are learning, with a missing count shown as 0, and puts the note on the limited
 * edition and a dot before it when `isLimited` is set.
 */
import {StyleSheet, Text, View} from 'react-native';
import {Colors, Typography} from '@/theme';
import {formatNumberWithCommas} from '@/utils/numbers';

type StudentCountProps = {count?: number | null; isLimited: boolean};

export const StudentCount = ({count, isLimited}: StudentCountProps) => (
  <View style={styles.row}>
    {isLimited && (
      <>
        <Text style={styles.text}>Bản giới hạn</Text>
        <View style={styles.dot} />
      </>
    )}
    <Text style={styles.text}>{formatNumberWithCommas(count ?? 0)} mẹ đang học</Text>
  </View>
);

/**
 * Wrapping lets the count move to a second line where the row is too narrow.
 */
const styles = StyleSheet.create({
  row: {flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 6},
  text: {...Typography['12r'], color: Colors.ink400},
  dot: {width: 3, height: 3, borderRadius: 1.5, backgroundColor: Colors.ink400},
});
