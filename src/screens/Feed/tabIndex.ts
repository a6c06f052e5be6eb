// Which of the two feeds the home tab shows. One value for the whole application; it isn't saved.
import {useSyncExternalStore} from 'react';

export const COMMUNITY = 0;
export const EXPERTS = 1;

let tabIndex = COMMUNITY;
const readers = new Set<() => void>();

export function setTabIndex(index: number) {
  tabIndex = index;
  for (const redraw of readers) redraw();
}

function subscribe(redraw: () => void) {
  readers.add(redraw);
  return () => {
    readers.delete(redraw);
  };
}

export const getTabIndex = () => tabIndex;
export const useTabIndex = () => useSyncExternalStore(subscribe, getTabIndex);
