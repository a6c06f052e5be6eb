import {useEffect, useMemo, useRef, useState} from 'react';
import {PanResponder} from 'react-native';
import {useAnimatedStyle, useSharedValue, withSpring} from 'react-native-reanimated';
import {Dimens} from '@/utils/scaling';

/** From there on a moving finger drags; until then it may still be a tap on the page. */
const SLOP = 4;
const PULL_DOWN = 50;
const SPRING = {damping: 24, stiffness: 200, overshootClamping: true};

/** Where the panel rests: under the video, or over it. */
const UNDER = Dimens.width;
const OVER = 0;

type Player = {playVideo: () => void; pauseVideo: () => void};

/** The panel with the sponsor's page, which is dragged up over the video and down again. */
export function useLandingPanel({playVideo, pauseVideo}: Player) {
  const top = useSharedValue(UNDER);
  const rest = useRef(UNDER);
  /** The panel is up, or on its way there, and its page scrolls. */
  const [scrollEnabled, setScrollEnabled] = useState(false);
  /** Drags belong to the page while it is scrolled down. */
  const isPageAtTop = useRef(true);

  const moveTo = (place: number) => {
    rest.current = place;
    top.value = withSpring(place, SPRING);
  };
  const expand = () => {
    setScrollEnabled(true);
    moveTo(OVER);
  };
  const collapse = () => {
    setScrollEnabled(false);
    playVideo();
    moveTo(UNDER);
  };

  const wantsDrag = (dy: number, hasStartedAtTop: boolean) => {
    if (rest.current === UNDER) return Math.abs(dy) > SLOP;
    return hasStartedAtTop && isPageAtTop.current && dy > SLOP;
  };
  const drag = (dy: number) => {
    top.value = rest.current + dy;
    if (rest.current === UNDER && -dy > Dimens.width / 2) pauseVideo();
  };
  const release = (dy: number) => {
    const isUp = rest.current === UNDER ? -dy > Dimens.width / 2 : dy < PULL_DOWN;
    if (isUp) expand();
    else collapse();
  };

  const latest = useRef({wantsDrag, drag, release});
  useEffect(() => {
    latest.current = {wantsDrag, drag, release};
  });
  const {panHandlers} = useMemo(() => {
    // A finger that scrolls the page up to its top doesn't drag the panel with the same move.
    let hasStartedAtTop = false;
    // The way that the finger had made before the panel took over.
    let before = 0;
    return PanResponder.create({
      onStartShouldSetPanResponderCapture: () => {
        hasStartedAtTop = isPageAtTop.current;
        return false;
      },
      onMoveShouldSetPanResponder: (_, {dy}) => {
        before = dy;
        return latest.current.wantsDrag(dy, hasStartedAtTop);
      },
      onPanResponderTerminationRequest: () => false,
      onPanResponderMove: (_, {dy}) => latest.current.drag(before + dy),
      onPanResponderRelease: (_, {dy}) => latest.current.release(before + dy),
      onPanResponderTerminate: () => latest.current.release(0),
    });
  }, []);

  const place = useAnimatedStyle(() => ({transform: [{translateY: top.value}]}));
  const onScroll = (offset: number) => {
    isPageAtTop.current = offset < 1;
  };
  return {place, panHandlers, scrollEnabled, collapse, onScroll};
}
