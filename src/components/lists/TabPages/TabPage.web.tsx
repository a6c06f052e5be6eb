import {useEffect, useEffectEvent, useRef} from 'react';
import {StyleSheet, View} from 'react-native';
import type {TabPageProps} from './tabPageProps';

/** What scrolls sideways, or follows the finger, keeps its swipes. */
function hasOwnSwipes(touched: Element, page: Element) {
  for (let element = touched; element !== page; element = element.parentElement ?? page) {
    const {overflowX, touchAction} = getComputedStyle(element);
    const isScroller = overflowX === 'auto' || overflowX === 'scroll';
    if (isScroller && element.scrollWidth > element.clientWidth) return true;
    if (touchAction === 'none') return true;
  }
  return false;
}

export function TabPage({isInView, onTouch, children}: TabPageProps) {
  const page = useRef<View>(null);
  const touch = useEffectEvent((canTurn: boolean) => onTouch(canTurn));

  useEffect(() => {
    const element = page.current as unknown as HTMLElement;
    let start = 0;
    const onPointerDown = ({target, timeStamp}: PointerEvent) => {
      start = timeStamp;
      touch(!hasOwnSwipes(target as Element, element));
    };
    // The last move of a touch may come only during the next one, which would seem to jump.
    const onTouchMove = (event: TouchEvent) => {
      if (event.timeStamp < start) event.stopPropagation();
    };
    element.addEventListener('pointerdown', onPointerDown, true);
    element.addEventListener('touchmove', onTouchMove, {capture: true, passive: true});
    return () => {
      element.removeEventListener('pointerdown', onPointerDown, true);
      element.removeEventListener('touchmove', onTouchMove, true);
    };
  }, []);

  // The keyboard must not get lost on the page beside the one in view. That one is closed only when
  // the Tab key is pressed: while it is being swiped in, it has to answer taps already.
  useEffect(() => {
    const element = page.current as unknown as HTMLElement;
    if (isInView) return;
    const onKey = ({key}: KeyboardEvent) => {
      if (key === 'Tab') element.inert = true;
    };
    const open = () => {
      element.inert = false;
    };
    window.addEventListener('keydown', onKey, true);
    window.addEventListener('pointerdown', open, true);
    return () => {
      window.removeEventListener('keydown', onKey, true);
      window.removeEventListener('pointerdown', open, true);
      open();
    };
  }, [isInView]);

  return (
    <View ref={page} style={styles.page}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({page: {flex: 1}});
