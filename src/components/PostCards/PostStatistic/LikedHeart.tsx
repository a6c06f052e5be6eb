/*
 * Swings a heart once per mount by driving one shared value from 0 to 1 and back with two springs.
 */
import {useEffect} from 'react';
import Animated, {
  useAnimatedStyle,
  useSharedValue,
  withSequence,
  withSpring,
} from 'react-native-reanimated';
import {Icon, IconAssets} from '@/theme/IconAssets';

const HALF = {duration: 200};

type LikedHeartProps = {size: number; color: string};

/** The heart of a liked post, which swings once when it comes into view. */
export function LikedHeart({size, color}: LikedHeartProps) {
  const swing = useSharedValue(0);
  useEffect(() => {
    swing.value = withSequence(withSpring(1, HALF), withSpring(0, HALF));
  }, [swing]);
  // At 1 the heart is 1.2 times its size and turned 30 degrees to the left; at 0 it is at rest.
  const style = useAnimatedStyle(() => ({
    transform: [{scale: 1 + 0.2 * swing.value}, {rotate: `${-30 * swing.value}deg`}],
  }));
  return (
    <Animated.View style={style}>
      <Icon source={IconAssets.heart3} width={size} height={size} fill={color} />
    </Animated.View>
  );
}
