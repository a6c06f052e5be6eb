import {LinearGradient} from 'expo-linear-gradient';
import {useState} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import {usePassedSeconds} from '@/components/hooks/usePassedSeconds';
import {Colors, Typography} from '@/theme';
import {Icon, IconAssets} from '@/theme/IconAssets';
import {twoDigits} from '@/utils/timing';

/** The hours run past 24. */
const clockText = (seconds: number) =>
  [seconds / 3600, (seconds / 60) % 60, seconds % 60].map(Math.floor).map(twoDigits).join(':');

/** Counts down to the end of a flash sale, given in Unix seconds, and then goes away. */
export function CartFlashsale({endtAt}: {endtAt: number}) {
  const [shownAt] = useState(Date.now);
  const length = Math.max(Math.floor(endtAt - shownAt / 1000), 0);
  const left = length - usePassedSeconds(shownAt, length);
  if (!(left > 0)) return null;
  return (
    <View style={styles.row}>
      <LinearGradient
        colors={['#FF7043', '#E71F0E']}
        start={{x: 0, y: 0}}
        end={{x: 1, y: 0}}
        style={styles.label}
      >
        <Icon source={IconAssets.flash} width={14} height={14} fill={Colors.white500} />
        <Text style={styles.name}>Flash sale</Text>
      </LinearGradient>
      <Text role="timer" style={styles.time}>
        {clockText(left)}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', gap: 4},
  label: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 2,
    paddingVertical: 2,
    paddingHorizontal: 4,
    borderRadius: 4,
  },
  name: {...Typography['10m'], color: Colors.white500},
  time: {...Typography['12m'], fontVariant: ['tabular-nums'], color: '#E71F0E'},
});
