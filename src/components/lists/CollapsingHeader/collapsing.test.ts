/*
 * Tests the header's drag logic together with the record of the tabs' lists, without drawing
 * anything. Each fake list writes its offset into `places` and reports it back, as a real list
 * does when it scrolls. Drags are made by calling begin, move and release in that order, and the
 * tests then compare offsets or count refreshes.
 */
import {Animated} from 'react-native';
import {deferred} from '@/testing/builders';
import {createHeaderDrag} from './headerDrag';
import {createTabLists} from './tabLists';

const HEADER = 200;

/** Tab "a" is active, and tab "c" isn't built yet. */
function setUp({isIOS = false, threshold = 150} = {}) {
  const lists = createTabLists('a');
  lists.setHeaderHeight(HEADER);
  const places: Record<string, number> = {};
  const scrollBy = (key: string) => (offset: number) => {
    places[key] = offset;
    lists.remember(key, offset);
  };
  const build = (key: string) => lists.register(key, {scrollTo: scrollBy(key)});
  build('a');
  build('b');

  // The test decides when the refresh ends; until then the drag counts as refreshing.
  const reload = deferred<void>();
  const refresh = jest.fn(() => reload.promise);
  const setPull = jest.fn();
  const drag = createHeaderDrag({lists, threshold, setPull, refresh, isIOS});
  // Released at speed 0, so that no fling follows and only the distance counts.
  function pull(travel: number) {
    drag.begin();
    drag.move(travel);
    drag.release(0);
  }
  return {lists, places, scrollBy, build, drag, pull, refresh, reload, setPull};
}

// The header is 200 high. At 80 part of it still shows, so the other list must stand at 80 too. At
// 700 it is hidden, so the other needs at least 200: 50 is raised, while 900 stays.
it.each([
  ['half way through the header', 80, 900, 80],
  ['past the header, while the other is not', 700, 50, HEADER],
  ['past the header, as the other is', 700, 900, 900],
])('aligns another list when the active one is %s', (_, active, other, aligned) => {
  const {lists, places, scrollBy} = setUp();
  scrollBy('a')(active);
  scrollBy('b')(other);
  lists.align();
  expect(places).toEqual({a: active, b: aligned});
});

it('builds a list at the height of the header, also in place of an earlier one', () => {
  const {lists, places, scrollBy, build} = setUp();
  scrollBy('a')(80);
  lists.activate('c');
  build('c');
  expect(places.c).toBe(80);

  // A list built again starts anew, so it doesn't return to 3000 but goes just far enough to keep
  // the header hidden.
  scrollBy('c')(3000);
  build('c');
  expect(places.c).toBe(HEADER);
});

it('scrolls the lists by a drag of the header', () => {
  const {pull, places, refresh} = setUp();
  pull(-120);
  expect(places).toEqual({a: 120, b: 120});
  expect(refresh).not.toHaveBeenCalled();
});

// The badge's resistance of 1.5 counts twice: 300 moves it by 200 and stands for a pull of 133,
// short of 150, while 340 stands for 151. On iOS the travel is divided by 3, so 440 gives 147 and
// 460 gives 153.
it.each([
  [{threshold: 150}, 300, 0],
  [{threshold: 150}, 340, 1],
  [{threshold: 60}, 300, 1],
  [{isIOS: true}, 440, 0],
  [{isIOS: true}, 460, 1],
])('with %j a pull of %i refreshes %i times', (options, travel, times) => {
  const {pull, refresh} = setUp(options);
  pull(travel);
  expect(refresh).toHaveBeenCalledTimes(times);
});

it('takes the next pull only when the refresh has ended, also by a failure', async () => {
  const {pull, refresh, reload, setPull} = setUp();
  pull(400);
  pull(400);
  expect(refresh).toHaveBeenCalledTimes(1);
  expect(setPull).toHaveBeenLastCalledWith(-150, true);

  reload.reject();
  // A timer fires after the pending promise steps, so the drag has dealt with the failure by then.
  await new Promise(resolve => setTimeout(resolve));
  expect(setPull).toHaveBeenLastCalledWith(0, true);
  pull(400);
  expect(refresh).toHaveBeenCalledTimes(2);
});

// The drag leaves the lists at 20. Upward speed -0.3 becomes a velocity of 0.3 and ends at 20 + 90
// = 110. Speed -0.1 is below the slowest fling of 0.2. Speed 0.3 leads to -70, past the top, so
// the fling stops without scrolling. Elsewhere than on iOS nothing is flung.
it.each([
  [{isIOS: true}, -0.3, 110],
  [{isIOS: true}, -0.1, 20],
  [{isIOS: true}, 0.3, 20],
  [{isIOS: false}, -0.3, 20],
])('with %j a header that is let go at the speed %d rests at %i', (options, speed, place) => {
  // Animations don't run in tests. This one makes its whole way in one step.
  const decay = jest.spyOn(Animated, 'decay').mockImplementation((value, {velocity}) => ({
    start(onEnd) {
      (value as Animated.Value).setValue(20 + 300 * Number(velocity));
      onEnd?.({finished: true});
    },
    stop() {},
    reset() {},
  }));
  const {drag, places} = setUp(options);
  drag.begin();
  drag.move(-20);
  drag.release(speed);
  // Restored before the check, so that a failed one doesn't leave the fake in place for the next
  // test.
  decay.mockRestore();
  expect(places).toEqual({a: place, b: place});
});

it('refreshes on iOS when a list itself is let go far below its top', () => {
  const {drag, scrollBy, places, refresh} = setUp({isIOS: true});
  scrollBy('a')(-160);
  drag.releaseList();
  expect(refresh).toHaveBeenCalledTimes(1);
  // The refresh is still pending here, so both lists wait at -50 and haven't glided back to 0.
  expect(places).toEqual({a: -50, b: -50});
});
