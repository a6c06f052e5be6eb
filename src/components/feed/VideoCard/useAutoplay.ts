import {
  cancelAnimation,
  useAnimatedReaction,
  useSharedValue,
  withDelay,
  withSequence,
  withTiming,
} from 'react-native-reanimated';
import type {ListSignals} from './types';

/** Before the name of the products comes out of their chip, and how long it stays. */
const CHIP_WAITS = 3000;
const CHIP_STAYS = 5000;

type AutoplayOptions = Omit<ListSignals, 'videoAudioPlaybackEnabled'> & {
  postId: number;
  hasProducts: boolean;
};

/** Plays while the list has the post in view. `expanded` goes from 0 to 1 as the chip opens. */
export function useAutoplay({
  viewAbilityItem,
  viewAbilityWindow,
  postId,
  hasProducts,
}: AutoplayOptions) {
  const playable = useSharedValue(0);
  const expanded = useSharedValue(0);

  useAnimatedReaction(
    () => ({item: viewAbilityItem.value, isVisible: viewAbilityWindow.value}),
    ({item, isVisible}) => {
      const isSet = item !== null && item !== undefined;
      if (isVisible && isSet && item === postId && playable.value === 0) {
        playable.value = 1;
        if (hasProducts) {
          expanded.value = withDelay(
            CHIP_WAITS,
            withSequence(withTiming(1), withDelay(CHIP_STAYS, withTiming(0))),
          );
        }
      } else if (!isVisible || (isSet && item !== postId && playable.value === 1)) {
        playable.value = 0;
        if (hasProducts && expanded.value === 1) {
          cancelAnimation(expanded);
          expanded.value = 0;
        }
      }
    },
    [postId, hasProducts],
  );
  return {playable, expanded};
}
