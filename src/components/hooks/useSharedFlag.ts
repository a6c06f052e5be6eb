import {useState} from 'react';
import {type SharedValue, useAnimatedReaction} from 'react-native-reanimated';
import {scheduleOnRN} from 'react-native-worklets';

/** For a component that has to draw anew when a value of the animation engine goes on or off. */
export function useSharedFlag(value: SharedValue<boolean> | SharedValue<number>): boolean {
  const [isOn, setIsOn] = useState(false);
  useAnimatedReaction(
    () => Boolean(value.value),
    (now, before) => {
      if (now !== (before ?? false)) scheduleOnRN(setIsOn, now);
    },
  );
  return isOn;
}
