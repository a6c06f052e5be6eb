import {type RefObject, useEffect} from 'react';
import type {FlatList} from 'react-native';
import {snapping} from '@/components/lists/snapping';
import type {paging as Paging} from './paging';

/** Wheel events that follow each other faster belong to one turn. */
const PAUSE_BETWEEN_TURNS = 200;

export const paging = {
  list: {style: {...snapping.list('y'), overscrollBehavior: 'contain'}},
  page: snapping.item('start', {oneAtATime: true}),
  inside: {overscrollBehavior: 'contain'},
} as typeof Paging;

function scrollsInside(list: Element, target: Element): boolean {
  if (target === list || !target.parentElement) return false;
  const scrolls = target.scrollHeight > target.clientHeight;
  if (scrolls && getComputedStyle(target).overflowY === 'auto') return true;
  return scrollsInside(list, target.parentElement);
}

export function usePageTurning(list: RefObject<FlatList | null>) {
  useEffect(() => {
    const element: HTMLElement = list.current?.getScrollableNode();
    element.tabIndex = -1;
    element.focus({preventScroll: true});

    // A single notch moves a list by less than half a page, and it would snap back.
    let lastEvent = 0;
    const turn = (event: WheelEvent) => {
      const {deltaX, deltaY, ctrlKey, timeStamp, target} = event;
      if (ctrlKey || Math.abs(deltaX) > Math.abs(deltaY)) return;
      if (scrollsInside(element, target as Element)) return;
      event.preventDefault();
      const isNewTurn = timeStamp - lastEvent > PAUSE_BETWEEN_TURNS;
      lastEvent = timeStamp;
      const top = Math.sign(deltaY) * element.clientHeight;
      if (isNewTurn) element.scrollBy({top, behavior: 'smooth'});
    };
    element.addEventListener('wheel', turn, {passive: false});
    return () => element.removeEventListener('wheel', turn);
  }, [list]);
}
