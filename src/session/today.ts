// Today's date, and the one signal that another has begun. Whatever tells a day, a week or an age
// listens to it.
import {useSyncExternalStore} from 'react';
import {onReturn} from '@/platform/returns';
import {dateOf} from '@/utils/calendarDays';

/** A timer until midnight would miss it on a phone that sleeps, travels or has its clock set. */
const LOOKS_EVERY = 60_000;

export const getToday = () => dateOf(Date.now());

const listeners = new Set<() => void>();
let seen = '';
let stopLooking = () => {};

function look() {
  const today = getToday();
  if (today === seen) return;
  seen = today;
  for (const listener of [...listeners]) listener();
}

function startLooking() {
  seen = getToday();
  const timer = setInterval(look, LOOKS_EVERY);
  const stopWaiting = onReturn(look);
  return () => {
    clearInterval(timer);
    stopWaiting();
  };
}

/** Calls back at midnight, or when she comes back on another date. Returns the way to stop. */
export function onNewDay(callback: () => void): () => void {
  const listener = () => callback();
  if (listeners.size === 0) stopLooking = startLooking();
  listeners.add(listener);
  return () => {
    if (listeners.delete(listener) && listeners.size === 0) stopLooking();
  };
}

/**
 * Today's date, "YYYY-MM-DD". The component is drawn again when another begins, also one that only
 * counts the days until an end.
 */
export const useToday = () => useSyncExternalStore(onNewDay, getToday);
