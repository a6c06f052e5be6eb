import {type RefObject, useEffect, useState} from 'react';
import {
  Keyboard,
  type KeyboardEvent,
  type KeyboardMetrics,
  Platform,
  TextInput,
  type View,
} from 'react-native';
import {currentTree} from '../shownTree';
import {frontScreen} from '../state/tree';
import {showFocusedField} from './showFocusedField';

// Only iOS tells beforehand, so that the screen moves together with the keyboard.
const [OPENS, CLOSES] =
  Platform.OS === 'ios'
    ? (['keyboardWillShow', 'keyboardWillHide'] as const)
    : (['keyboardDidShow', 'keyboardDidHide'] as const);

/** In milliseconds. By then the keyboard of the screen before has gone, unless a field here keeps it. */
const CHANGE_OF_SCREEN = 400;

/** In milliseconds. An iPhone's screen has become lower so long after its keyboard is up. */
const SETTLING = 100;

/**
 * The height that the keyboard covers of a screen: a phone draws it over the application. The field
 * that is written in comes into what is left. Screens below the one in front keep their size, and
 * with it their place in what they scroll.
 */
export function useKeyboardRoom(view: RefObject<View | null>, screenKey: string): number {
  const [room, setRoom] = useState(0);
  useEffect(() => {
    let settledRoom = 0;
    let settling: ReturnType<typeof setTimeout>;
    function makeRoom({screenY}: KeyboardMetrics, event?: KeyboardEvent) {
      if (frontScreen(currentTree())?.key !== screenKey) return;
      view.current?.measureInWindow((_x, y, _width, height) => {
        if (event) Keyboard.scheduleLayoutAnimation(event);
        const room = Math.max(0, y + height - screenY);
        setRoom(room);
        clearTimeout(settling);
        settling = setTimeout(
          () => {
            showFocusedField(room, settledRoom);
            settledRoom = room;
          },
          (event?.duration ?? 0) + SETTLING,
        );
      });
    }
    const opening = Keyboard.addListener(OPENS, event => makeRoom(event.endCoordinates, event));
    const closing = Keyboard.addListener(CLOSES, () => {
      clearTimeout(settling);
      settledRoom = 0;
      setRoom(0);
    });
    const opened = setTimeout(() => {
      // Without a field it has gone, though Android tells nobody when it takes the activity along.
      const isUp = Keyboard.isVisible() && TextInput.State.currentlyFocusedInput();
      const keyboard = isUp && Keyboard.metrics();
      if (keyboard) makeRoom(keyboard);
    }, CHANGE_OF_SCREEN);
    return () => {
      clearTimeout(opened);
      clearTimeout(settling);
      opening.remove();
      closing.remove();
    };
  }, [view, screenKey]);
  return room;
}
