// Full screen without turning the phone: the player grows and turns by 90 degrees in its screen.
import {useWindowDimensions} from 'react-native';
import {type SharedValue, useAnimatedStyle, useSharedValue} from 'react-native-reanimated';
import {Constants} from '@/theme';
import {Dimens} from '@/utils/scaling';

type Insets = {top: number; bottom: number; offsetTop: number};

const {width: W, height: H} = Dimens;
const {backZone} = Constants;
/** Clear of the rounded corners and of the system's own bar. */
const END_MARGIN = Constants.isAndroid ? 40 : 20;

const between = (part: number, inline: number, turned: number) => {
  'worklet';
  return inline + part * (turned - inline);
};

/** `fullscreen` runs from 0, in its place, to 1; `controls` from 0, hidden, to 1. */
export function useFullscreenTurn({top, bottom, offsetTop}: Insets, controls: SharedValue<number>) {
  const fullscreen = useSharedValue(0);
  const window = useWindowDimensions();
  // A browser turns its window along with the phone.
  const isTurnedAlready = window.width > window.height;

  const upright = useAnimatedStyle(() => ({
    width: between(fullscreen.value, W, window.width),
    height: between(fullscreen.value, (W * 9) / 16, window.height),
    transform: [{translateY: between(fullscreen.value, 0, -(top + offsetTop))}],
  }));
  const turned = useAnimatedStyle(() => ({
    width: between(fullscreen.value, W, H),
    height: between(fullscreen.value, (W * 9) / 16, W),
    paddingLeft: between(fullscreen.value, 0, top),
    paddingRight: between(fullscreen.value, 0, bottom),
    transform: [
      {rotate: `${between(fullscreen.value, 0, 90)}deg`},
      {translateX: between(fullscreen.value, 0, H / 2 - W / 2 - (top + offsetTop))},
      {translateY: between(fullscreen.value, 0, H / 2 - W / 2)},
    ],
  }));

  const footer = useAnimatedStyle(() => ({
    marginLeft: between(fullscreen.value, 0, top + 20),
    marginRight: between(fullscreen.value, 0, bottom + END_MARGIN),
    marginBottom: between(fullscreen.value, 0, 30),
    paddingHorizontal: between(fullscreen.value, 15, 0),
  }));

  const seekBar = useAnimatedStyle(() => ({
    bottom: between(fullscreen.value, 0, 30),
    left: between(fullscreen.value, backZone, top + 20),
    right: between(fullscreen.value, backZone, bottom + END_MARGIN),
    opacity: controls.value === 0 ? 1 - fullscreen.value : 1,
  }));

  return {fullscreen, player: isTurnedAlready ? upright : turned, footer, seekBar};
}
