import {LinearGradient} from 'expo-linear-gradient';
import {StyleSheet, Text, View} from 'react-native';
import {useTimeLeft} from '@/components/hooks/useTimeLeft';
import {Colors, Typography} from '@/theme';
import {Icon, IconAssets} from '@/theme/IconAssets';
import {twoDigits} from '@/utils/timing';

/** The hours run past 24. */
const clockText = (seconds: number) =>
  [seconds / 3600, (seconds / 60) % 60, seconds % 60].map(Math.floor).map(twoDigits).join(':');

/** Counts down to the end of a flash sale, given in Unix seconds, and then goes away. */
export function CartFlashsale({endtAt, onEnd}: {endtAt: number; onEnd: () => void}) {
  const left = useTimeLeft(endtAt, onEnd) / 1000;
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
