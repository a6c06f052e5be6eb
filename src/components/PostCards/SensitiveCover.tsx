/*
 * Lays an almost opaque veil over its parent, with a button near the bottom that calls onReveal.
 * It keeps no state, so it stays until the caller stops rendering it.
 */
import {StyleSheet, Text, View} from 'react-native';
import {FontIcon} from '@/components/elements/FontIcon';
import {Touchable} from '@/components/elements/Touchable';
import {usePressDebounce} from '@/components/hooks/usePressDebounce';
import {Colors, Typography} from '@/theme';

/**
 * The distance of the button from the bottom and from both sides: a width of 300 gives a button of
 * 276, which the veil centres.
 */
const MARGIN = 12;

type SensitiveCoverProps = {width: number; onReveal: () => void};

/** Hides a picture until the user asks for it. */
export function SensitiveCover({width, onReveal}: SensitiveCoverProps) {
  const reveal = usePressDebounce(onReveal);
  return (
    <View style={styles.veil}>
      <View style={styles.mark}>
        <FontIcon name="eye-off" color={Colors.white500} />
      </View>
      <Touchable onPress={() => reveal()} style={[styles.button, {width: width - 2 * MARGIN}]}>
        <FontIcon name="eye-off" size={16} color={Colors.white500} />
        <Text numberOfLines={1} style={styles.text}>
          {'Xem đầy đủ ảnh '}
        </Text>
      </Touchable>
    </View>
  );
}

/**
 * The last two digits of these colours are the opacity: F2 is about 95 percent. The button is
 * placed absolutely, so the mark stays in the middle of the veil.
 */
const styles = StyleSheet.create({
  veil: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#78909CF2',
  },
  mark: {padding: 12, borderRadius: 8, backgroundColor: '#00000066'},
  button: {
    position: 'absolute',
    bottom: MARGIN,
    minHeight: 40,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 8,
    backgroundColor: '#00000066',
  },
  text: {...Typography['14m'], color: Colors.white500, marginLeft: 8, flexShrink: 1},
});
