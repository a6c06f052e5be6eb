// What a finger does with a collapsing header: it scrolls the active list, and pulls to refresh it.
// iOS pulls the lists themselves past their top and flings them; elsewhere only a badge comes down.
import {Animated, PanResponder} from 'react-native';
import {Constants} from '@/theme';
import type {TabLists} from './tabLists';

const DEAD_ZONE = 5;
/** How many times as far the finger goes as what it pulls. */
const RESISTANCE = {overscroll: 3, badge: 1.5};
/** Where the lists or the badge wait while a refresh runs. */
const WAITING = {overscroll: -50, badge: -150};
const SLOWEST_FLING = 0.2;

type Parts = {
  lists: TabLists;
  /** How far the content must be pulled for a refresh. */
  threshold: number;
  /** Moves the badge; it rests at 0 and comes down below that. */
  setPull: (pull: number, animated: boolean) => void;
  refresh: () => Promise<unknown> | undefined;
  isIOS?: boolean;
};

export function createHeaderDrag({
  lists,
  threshold,
  setPull,
  refresh,
  isIOS = Constants.isIOS,
}: Parts) {
  const fling = new Animated.Value(0);
  let grantOffset = 0;
  let pull = 0;
  let isRefreshing = false;

  const stopFling = () => fling.stopAnimation();

  function movePull(value: number, animated = false) {
    pull = value;
    setPull(value, animated);
  }

  function goBack() {
    if (!isIOS) movePull(0, true);
    else if (lists.offset() < 0) lists.glideAll(0);
  }

  async function startRefreshAction() {
    isRefreshing = true;
    if (isIOS) lists.glideAll(WAITING.overscroll);
    else movePull(WAITING.badge, true);
    await refresh()?.catch(() => {});
    lists.align();
    goBack();
    isRefreshing = false;
  }

  function startFling(velocity: number) {
    fling.setValue(lists.offset());
    const listener = fling.addListener(({value}) => {
      if (value < 0 || value > lists.headerHeight()) stopFling();
      else lists.scrollActive(value);
    });
    Animated.decay(fling, {velocity, useNativeDriver: false}).start(() => {
      fling.removeListener(listener);
      lists.align();
    });
  }

  const isPulledFarEnough = () => (isIOS ? lists.offset() : pull / RESISTANCE.badge) < -threshold;

  const drag = {
    stopFling,
    begin() {
      stopFling();
      grantOffset = lists.offset();
    },
    /** `travel` and `velocity` are positive downwards. */
    move(travel: number) {
      const target = grantOffset - travel;
      lists.scrollActive(target > 0 ? target : isIOS ? target / RESISTANCE.overscroll : 0);
      if (!isIOS && !isRefreshing) movePull(Math.min(target, 0) / RESISTANCE.badge);
    },
    release(velocity: number) {
      lists.align();
      if (isIOS && lists.offset() >= 0) {
        if (Math.abs(velocity) >= SLOWEST_FLING) startFling(-velocity);
      } else if (!isRefreshing) {
        if (isPulledFarEnough()) startRefreshAction();
        else goBack();
      }
    },
    /** A finger has let go of a list itself. */
    releaseList() {
      lists.align();
      if (isIOS && !isRefreshing && isPulledFarEnough()) startRefreshAction();
    },
  };

  const {panHandlers} = PanResponder.create({
    onMoveShouldSetPanResponderCapture: (_, {dx, dy}) =>
      Math.abs(dy) > DEAD_ZONE && Math.abs(dy) > Math.abs(dx),
    onPanResponderGrant: drag.begin,
    onPanResponderMove: (_, {dy}) => drag.move(dy),
    onPanResponderTerminationRequest: () => false,
    onPanResponderRelease: (_, {vy}) => drag.release(vy),
    onPanResponderTerminate: () => drag.release(0),
  });
  return {...drag, panHandlers};
}

export type HeaderDrag = ReturnType<typeof createHeaderDrag>;
