import {useRef, useState} from 'react';
import {type LayoutChangeEvent, type ScrollView, useWindowDimensions} from 'react-native';
import {Constants} from '@/theme';

/** What the keyboard and the buttons above it take of the screen. */
const KEYBOARD_ROOM = {otp: 340, password: 290};

export type Mode = keyof typeof KEYBOARD_ROOM;

/** Moves the content up while a field has the focus, so far that the last button stays in view. */
export function useFieldInView(mode: Mode) {
  const scrollView = useRef<ScrollView>(null);
  // Before the keyboard opens: some systems take its height from the window.
  const [height] = useState(Constants.windowHeight);
  const {height: currentHeight} = useWindowDimensions();
  const offset = useRef(0);
  const scrollTo = (y: number) => scrollView.current?.scrollTo({y, animated: true});

  return {
    scrollView,
    /** Leaves room below to scroll into, but not so much that a finger scrolls all out of view. */
    contentStyle: {minHeight: currentHeight * 1.2},
    onLastButtonLayout({nativeEvent}: LayoutChangeEvent) {
      offset.current = Math.max(nativeEvent.layout.y - (height - KEYBOARD_ROOM[mode]), 0);
    },
    onFocus: () => scrollTo(offset.current),
    onBlur: () => scrollTo(0),
  };
}
