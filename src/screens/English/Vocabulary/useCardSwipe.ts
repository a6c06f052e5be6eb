import {useWindowDimensions} from 'react-native';
import {Gesture} from 'react-native-gesture-handler';
import {useAnimatedStyle, useSharedValue, withDelay, withTiming} from 'react-native-reanimated';
import {scheduleOnRN} from 'react-native-worklets';
import {useLatestCallback} from '@/components/hooks/useLatestCallback';

/** Points a second. */
const FLICK_SPEED = 500;
/** Degrees, at half the window's width from the middle. */
const TILT = 15;
const FLY_OUT = {duration: 500};
const BEFORE_RETURN = 300;

function isSwipedAway(distance: number, speed: number, windowWidth: number) {
  'worklet';
  return Math.abs(distance) > windowWidth / 3 || Math.abs(speed) > FLICK_SPEED;
}

/** Lets a card follow the finger, and fly out to either side. */
export function useCardSwipe(isEnabled: boolean, onGone?: () => void) {
  const {width} = useWindowDimensions();
  const offset = useSharedValue(0);
  const tellGone = useLatestCallback(() => onGone?.());

  const swipe = Gesture.Pan()
    .enabled(isEnabled)
    .activeOffsetX([-8, 8])
    .onUpdate(({translationX}) => {
      offset.value = translationX;
    })
    .onEnd(({translationX, velocityX}, isReleased) => {
      if (!isReleased || !isSwipedAway(translationX, velocityX, width)) {
        offset.value = withTiming(0);
        return;
      }
      offset.value = withTiming((translationX > 0 ? 1.5 : -1.5) * width, FLY_OUT, isFinished => {
        if (!isFinished) return;
        scheduleOnRN(tellGone);
        offset.value = withDelay(BEFORE_RETURN, withTiming(0, {duration: 0}));
      });
    });

  const place = useAnimatedStyle(() => ({
    transform: [{translateX: offset.value}, {rotate: `${(offset.value / (width / 2)) * TILT}deg`}],
  }));
  return {swipe, place};
}
