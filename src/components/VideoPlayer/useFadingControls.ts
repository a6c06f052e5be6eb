/*
 * Fades controls in and out with one shared value and one timer; each fade first stops the timer,
 * so a hide still due can't undo a later show.
 */
import {useSharedValue, withTiming} from 'react-native-reanimated';
import {useTimer} from '@/components/hooks/useTimer';

const SHOWN_FOR = 4000;

/** `visibility` runs from 0, hidden, to 1. */
export function useFadingControls() {
  const visibility = useSharedValue(0);
  const hiding = useTimer();

  function fadeTo(value: 0 | 1) {
    hiding.stop();
    visibility.value = withTiming(value);
  }
  const hide = () => fadeTo(0);
  const show = () => fadeTo(1);
  const hideLater = () => hiding.start(hide, SHOWN_FOR);
  function showForAWhile() {
    // Has to come first: it stops the timer that hideLater() then starts.
    show();
    hideLater();
  }

  return {visibility, show, showForAWhile, hide, hideLater, keepAsTheyAre: hiding.stop};
}
