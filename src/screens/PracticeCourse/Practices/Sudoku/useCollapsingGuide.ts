// While the game scrolls up, the rules move away until the card's header stands under the bar.
import {useState} from 'react';
import type {LayoutChangeEvent} from 'react-native';
import {
  interpolate,
  interpolateColor,
  useAnimatedScrollHandler,
  useAnimatedStyle,
  useDerivedValue,
  useSharedValue,
} from 'react-native-reanimated';
import {CARD_BORDER, CARD_WIDTH} from '@/components/sudoku/SudokuGuide';
import {Colors} from '@/theme';
import {Dimens} from '@/utils/scaling';

const {white500: WHITE, black200: GREY} = Colors;
const WINDOW_WIDTH = Dimens.width;

export function useCollapsingGuide(barHeight: number) {
  const [height, setHeight] = useState(0);
  const [headerHeight, setHeaderHeight] = useState(0);
  const range = Math.max(height - barHeight - headerHeight, 1);

  const offset = useSharedValue(0);
  const progress = useDerivedValue(() => Math.min(Math.max(offset.value / range, 0), 1));

  return {
    /** The height of the rules together with the card's header; 0 until it is measured. */
    height,
    /** Long enough for the card to reach the bar, and too short for it to be scrolled out of sight. */
    contentStyle: {minHeight: Dimens.height + range, paddingTop: height, paddingBottom: 48},
    measureGuide: ({nativeEvent}: LayoutChangeEvent) => setHeight(nativeEvent.layout.height),
    measureHeader: ({nativeEvent}: LayoutChangeEvent) => setHeaderHeight(nativeEvent.layout.height),
    onScroll: useAnimatedScrollHandler(({contentOffset}) => {
      offset.value = contentOffset.y;
    }),
    guideStyle: useAnimatedStyle(() => ({transform: [{translateY: -progress.value * range}]})),
    barStyle: useAnimatedStyle(() => ({
      backgroundColor: interpolateColor(progress.value, [0, 1], ['#FFFFFF00', WHITE]),
    })),
    pillStyle: useAnimatedStyle(() => ({
      backgroundColor: interpolateColor(progress.value, [0, 1], [WHITE, GREY]),
    })),
    headerStyle: useAnimatedStyle(() => ({
      width: interpolate(progress.value, [0, 1], [CARD_WIDTH, WINDOW_WIDTH]),
      borderTopLeftRadius: 8 * (1 - progress.value),
      borderTopRightRadius: 8 * (1 - progress.value),
      borderTopColor: interpolateColor(progress.value, [0, 1], [CARD_BORDER, WHITE]),
    })),
  };
}
