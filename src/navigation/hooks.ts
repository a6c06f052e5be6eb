// React to what the navigation host reports about one shown screen.
import {useEffect, useLayoutEffect, useRef} from 'react';
import {host} from '@/platform/navigation';
import type {ButtonPressedEvent, ScreenEvent, Unsubscribe} from '@/platform/navigation/types';
import {opShowHeader} from './options';

type Subscribe<Event> = (listener: (event: Event) => void) => Unsubscribe;

function useEventOf<Event extends {componentId: string}>(
  subscribe: Subscribe<Event>,
  callback: (event: Event) => void,
  componentId: string,
) {
  useEffect(
    () =>
      subscribe(event => {
        if (event.componentId === componentId) callback(event);
      }),
    [subscribe, callback, componentId],
  );
}

export const useNavigationButtonPressed = (
  callback: (event: ButtonPressedEvent) => void,
  componentId: string,
) => useEventOf(host.onButtonPressed, callback, componentId);

export const useComponentDidAppear = (
  callback: (event: ScreenEvent) => void,
  componentId: string,
) => useEventOf(host.onScreenAppeared, callback, componentId);

export const useComponentDidDisappear = (
  callback: (event: ScreenEvent) => void,
  componentId: string,
) => useEventOf(host.onScreenDisappeared, callback, componentId);

/** Calls back when the screen is in view again after something lay over it. */
export function useComponentReturned(callback: () => void, componentId: string) {
  const wasCovered = useRef(false);
  useComponentDidDisappear(() => {
    wasCovered.current = true;
  }, componentId);
  useComponentDidAppear(() => {
    if (wasCovered.current) callback();
  }, componentId);
}

/** The common top bar, for a screen that needs it whoever has opened it. */
export function useOwnTopBar(title: string, componentId: string) {
  useLayoutEffect(() => {
    host.mergeOptions(componentId, {topBar: opShowHeader(title)});
  }, [title, componentId]);
}

/** Calls back when the user turns to this tab from another one. */
export function useTabOpened(callback: () => void, tabIndex: number) {
  useEffect(
    () =>
      host.onTabSelected(({selectedTabIndex, unselectedTabIndex}) => {
        if (selectedTabIndex === tabIndex && unselectedTabIndex !== tabIndex) callback();
      }),
    [callback, tabIndex],
  );
}

type TabOfComponent = {componentId: string; tabIndex: number};

/** Calls back when the selected tab is pressed again while the component is on screen. */
export function useNavigationBottomTabPressed(
  callback: () => void,
  {componentId, tabIndex}: TabOfComponent,
) {
  const isShown = useRef(true);

  useEffect(() => {
    const whenShown = (shown: boolean) => (event: ScreenEvent) => {
      if (event.componentId === componentId) isShown.current = shown;
    };
    const subscriptions = [
      host.onScreenAppeared(whenShown(true)),
      host.onScreenDisappeared(whenShown(false)),
      host.onTabSelected(({selectedTabIndex, unselectedTabIndex}) => {
        const isPressedAgain = selectedTabIndex === tabIndex && unselectedTabIndex === tabIndex;
        if (isPressedAgain && isShown.current) callback();
      }),
    ];
    return () => {
      for (const unsubscribe of subscriptions) unsubscribe();
    };
  }, [callback, componentId, tabIndex]);
}
