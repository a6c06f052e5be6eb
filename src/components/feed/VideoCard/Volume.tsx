/*
 * Draws a speaker in a dark circle, with waves when the sound is on and a cross when it is off. It
 * reads the shared value but does not change it: the press goes to the parent, which flips the
 * value, and the drawing follows.
 */
import type {StyleProp, ViewStyle} from 'react-native';
import type {SharedValue} from 'react-native-reanimated';
import Svg, {Circle, Path} from 'react-native-svg';
import {Touchable} from '@/components/elements/Touchable';
import {useSharedFlag} from '@/components/hooks/useSharedFlag';

type VolumeProps = {
  volume: SharedValue<boolean>;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
};

const SIZE = 28;
/**
 * Both paths are drawn in the 28 by 28 box of the `viewBox`, to the right of the speaker. Another
 * SIZE would scale them along.
 */
const WAVES = 'M16.5 11.5a3.5 3.5 0 0 1 0 5M18.7 9.3a6.6 6.6 0 0 1 0 9.4';
const CROSS = 'M17 12l4 4M21 12l-4 4';

/** Turns the sound on and off, and shows which it is. */
export function Volume({volume, onPress, style}: VolumeProps) {
  const isOn = useSharedFlag(volume);
  return (
    <Touchable
      aria-label="Âm thanh"
      aria-pressed={isOn}
      hitSlop={8}
      onPress={onPress}
      style={style}
    >
      <Svg width={SIZE} height={SIZE} viewBox="0 0 28 28">
        <Circle cx={14} cy={14} r={14} fill="#000000" fillOpacity={0.8} />
        <Path d="M7 11.8h2.6l4.2-3.3v11l-4.2-3.3H7Z" fill="#FFFFFF" />
        <Path
          d={isOn ? WAVES : CROSS}
          fill="none"
          stroke="#FFFFFF"
          strokeWidth={1.5}
          strokeLinecap="round"
        />
      </Svg>
    </Touchable>
  );
}
