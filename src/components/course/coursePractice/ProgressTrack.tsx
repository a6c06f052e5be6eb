import {LinearGradient} from 'expo-linear-gradient';
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import Animated, {useAnimatedStyle, withTiming} from 'react-native-reanimated';
import {Colors} from '@/theme';

type ProgressTrackProps = {
  /** From 0 to 1; more than that fills the track. */
  ratio: number;
  /** The fill runs from the first colour to the second. */
  colors: readonly [string, string];
  label: string;
  style?: StyleProp<ViewStyle>;
};

export function ProgressTrack({ratio, colors, label, style}: ProgressTrackProps) {
  const percent = Math.min(Math.max(ratio || 0, 0), 1) * 100;
  const fill = useAnimatedStyle(() => ({width: withTiming(`${percent}%` as const)}));
  return (
    <View
      role="meter"
      aria-label={label}
      aria-valuemin={0}
      aria-valuemax={100}
      aria-valuenow={Math.round(percent)}
      style={[styles.track, style]}
    >
      <Animated.View style={[styles.fill, {backgroundColor: colors[0]}, fill]}>
        {/* A gradient is drawn again in every frame in which its width changes. */}
        {colors[0] !== colors[1] && (
          <LinearGradient
            colors={colors}
            start={{x: 0, y: 0}}
            end={{x: 1, y: 0}}
            style={StyleSheet.absoluteFill}
          />
        )}
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  track: {height: 12, borderRadius: 6, overflow: 'hidden', backgroundColor: Colors.ink50},
  fill: {height: '100%', borderRadius: 6, overflow: 'hidden'},
});
