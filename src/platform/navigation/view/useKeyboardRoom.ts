import {type RefObject, useEffect, useState} from 'react';
import {Keyboard, Platform, type View} from 'react-native';
import {currentTree} from '../shownTree';
import {frontScreen} from '../state/tree';

// Only iOS tells beforehand, so that the screen moves together with the keyboard.
const [OPENS, CLOSES] =
  Platform.OS === 'ios'
    ? (['keyboardWillShow', 'keyboardWillHide'] as const)
    : (['keyboardDidShow', 'keyboardDidHide'] as const);

/**
 * The height that the keyboard covers of a screen: a phone draws it over the application. Screens
 * below the one in front keep their size, and with it their place in what they scroll.
 */
export function useKeyboardRoom(view: RefObject<View | null>, screenKey: string): number {
  const [room, setRoom] = useState(0);
  useEffect(() => {
    const opening = Keyboard.addListener(OPENS, event => {
      if (frontScreen(currentTree())?.key !== screenKey) return;
      view.current?.measureInWindow((_x, y, _width, height) => {
        Keyboard.scheduleLayoutAnimation(event);
        setRoom(Math.max(0, y + height - event.endCoordinates.screenY));
      });
    });
    const closing = Keyboard.addListener(CLOSES, () => setRoom(0));
    return () => {
      opening.remove();
      closing.remove();
    };
  }, [view, screenKey]);
  return room;
}
