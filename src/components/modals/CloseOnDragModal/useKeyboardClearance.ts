import {type RefObject, useEffect, useState} from 'react';
import {Keyboard, type ScrollView, TextInput} from 'react-native';
import type {SharedValue} from 'react-native-reanimated';

const CLEARANCE = 80;

/**
 * Scrolls so far that the focused input stands clear of the keyboard, and gives the height by which
 * the content must grow to allow it: the screen already ends where the keyboard begins. A browser
 * does this by itself and reports no keyboard.
 */
export function useKeyboardClearance(
  scrollView: RefObject<ScrollView | null>,
  offset: SharedValue<number>,
) {
  const [height, setHeight] = useState(0);
  useEffect(() => {
    const shown = Keyboard.addListener('keyboardDidShow', ({endCoordinates: keyboard}) => {
      setHeight(CLEARANCE);
      TextInput.State.currentlyFocusedInput()?.measureInWindow((_x, y, _width, inputHeight) => {
        const covered = y + inputHeight + CLEARANCE - keyboard.screenY;
        if (covered > 0) scrollView.current?.scrollTo({y: offset.value + covered, animated: true});
      });
    });
    const hidden = Keyboard.addListener('keyboardDidHide', () => setHeight(0));
    return () => {
      shown.remove();
      hidden.remove();
    };
  }, [scrollView, offset]);
  return {height};
}
