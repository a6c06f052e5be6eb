import {LinearGradient} from 'expo-linear-gradient';
import {useEffect, useEffectEvent} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import type {CartItem} from '@/api/cart/records';
import {useReloadAtEnd} from '@/components/hooks/useReloadAtEnd';
import {useTimeLeft} from '@/components/hooks/useTimeLeft';
import {Colors, Typography} from '@/theme';
import {Icon, IconAssets} from '@/theme/IconAssets';
import {twoDigits} from '@/utils/timing';

/** The hours run past 24. */
const clockText = (seconds: number) =>
  [seconds / 3600, (seconds / 60) % 60, seconds % 60].map(Math.floor).map(twoDigits).join(':');

type CartFlashsaleProps = {
  /** Unix seconds. */
  endtAt: number;
  /** The line as it was read last. */
  item: CartItem;
  onEnd: () => void;
};

/** Counts down to the end of a flash sale, and then goes away and has the price read again. */
export function CartFlashsale({endtAt, item, onEnd}: CartFlashsaleProps) {
  const left = useTimeLeft(endtAt) / 1000;
  const hasEnded = !(left > 0);
  const reload = useEffectEvent(useReloadAtEnd(endtAt, onEnd));
  // biome-ignore lint/correctness/useExhaustiveDependencies: a line that comes back in the same sale is read again
  useEffect(() => {
    if (hasEnded) reload();
  }, [hasEnded, item]);
  if (hasEnded) return null;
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
