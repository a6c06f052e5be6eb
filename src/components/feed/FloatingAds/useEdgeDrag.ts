import {useWindowDimensions} from 'react-native';
import {Gesture} from 'react-native-gesture-handler';
import {useAnimatedStyle, useSharedValue, withSpring} from 'react-native-reanimated';
import {Constants} from '@/theme';

const MARGIN = 8;
/** The feed's two bars and its button to write a post, which must stay uncovered. */
const TAKEN_HEIGHT = 186;
/** How far ahead, in seconds, the speed of the release carries the decision. */
const GLIDE = 0.2;
const SPRING = {damping: 20, stiffness: 180, mass: 0.8};

/** The rest place that is nearer to where a released drag would come to a halt. */
function restPlace(place: number, velocity: number, last: number) {
  'worklet';
  return place + velocity * GLIDE < (MARGIN + last) / 2 ? MARGIN : last;
}

/** Lets something of this size be dragged about; it comes to rest near an edge. */
export function useEdgeDrag({width, height}: {width: number; height: number}) {
  const window = useWindowDimensions();
  const lastX = window.width - width - MARGIN;
  const lowest = Math.min((window.height * 2) / 3 - 10, window.height - TAKEN_HEIGHT - height);
  const lastY = lowest - Constants.getSafeAreaInsets().top;

  const x = useSharedValue(lastX);
  const y = useSharedValue(lastY);
  const start = useSharedValue({x: 0, y: 0});
  /** The end of a drag with the mouse also counts as a click. */
  const isDragged = useSharedValue(false);

  const drag = Gesture.Pan()
    .minDistance(6)
    .onBegin(() => {
      isDragged.value = false;
    })
    .onStart(() => {
      isDragged.value = true;
      start.value = {x: x.value, y: y.value};
    })
    .onUpdate(({translationX, translationY}) => {
      x.value = start.value.x + translationX;
      y.value = start.value.y + translationY;
    })
    .onEnd(({velocityX, velocityY}) => {
      x.value = withSpring(restPlace(x.value, velocityX, lastX), {...SPRING, velocity: velocityX});
      y.value = withSpring(restPlace(y.value, velocityY, lastY), {...SPRING, velocity: velocityY});
    });
  const place = useAnimatedStyle(() => ({
    transform: [{translateX: x.value}, {translateY: y.value}],
  }));
  return {drag, place, wasDragged: () => isDragged.value};
}
