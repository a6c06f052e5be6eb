/*
 * Runs the watch clock and the reading timer on fake time and checks what the store keeps between
 * visits. A later visit begins with what an earlier one kept, so the totals show what is carried
 * over and what a logout drops.
 */
import type {Store} from '@reduxjs/toolkit';
import {userLeft} from '@/session/owner';
import type {RootState} from '@/store/reducer';
import {renderScreenHook} from '@/testing/renderScreen';
import {useTimeRead, useWatchClock} from './useWatched';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const pass = (seconds: number) => jest.advanceTimersByTime(seconds * 1000);
const watchedIn = (store: {getState(): RootState}) => store.getState().courses.watched;

/**
 * Opens film 902, 56 seconds long, on a store that holds the given record, and starts its clock.
 */
function visit(watched: RootState['courses']['watched'] = {}) {
  const view = renderScreenHook(() => useWatchClock(902), {state: {courses: {watched}}});
  const clock = view.result.current;
  clock.length = 56;
  clock.start();
  return {...view, clock};
}

it('counts on from the earlier visits, and keeps what was watched at each pause', () => {
  const first = visit();
  pass(34);
  first.clock.reset();
  // 34 seconds before the reset and 2 after it make the 36 that are kept. The 60 paused seconds
  // add nothing.
  pass(2);
  first.clock.setPaused(true);
  pass(60);
  expect(watchedIn(first.store)).toEqual({902: {duration: 36, videoDuration: 56}});

  const {clock} = visit(watchedIn(first.store));
  pass(20);
  // The 36 seconds kept and the 20 of this visit make 56, while `read` below tells the 20 alone.
  expect(clock.readAll()).toEqual({duration: 56, videoDuration: 56});
  expect(clock.read({duration: 56, currentTime: 56}).duration).toBe(20);
});

it('never takes away from what another screen has counted', () => {
  const {clock, store} = visit({902: {duration: 10, videoDuration: 56}});
  // Made before the first clock pauses, so it also begins at 10. It gets to 12, which must not
  // replace the 15 already kept.
  const other = renderScreenHook(() => useWatchClock(902), {store}).result.current;
  pass(5);
  clock.setPaused(true);
  other.start();
  pass(2);
  other.setPaused(true);
  expect(watchedIn(store)[902]?.duration).toBe(15);
});

it('keeps nothing for the next user', () => {
  const {clock, store} = visit();
  pass(20);
  userLeft();
  clock.setPaused(true);
  expect(watchedIn(store)).toEqual({});
});

it('counts how long a text was open on all visits, but not while it has no name yet', () => {
  const read = (seconds: number, store?: Store) => {
    const {rerender, unmount, result, ...view} = renderScreenHook(
      ({text}: {text?: string}) => useTimeRead(text),
      {store, initialProps: {}},
    );
    pass(1);
    // The second before the name is part of this visit's time, so the first visit tells 1 + 19 =
    // 20.
    rerender({text: 'lesson 903'});
    pass(seconds - 1);
    const told = result.current();
    unmount();
    return {...view, told};
  };
  const {store, told} = read(20);
  expect([told, read(5, store).told, read(10, store).told]).toEqual([20, 25, 35]);
});
