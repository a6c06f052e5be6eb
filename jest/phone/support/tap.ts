import {fireEvent} from '@testing-library/react-native/pure';
import {TextInput} from 'react-native';
import type {ReactTestInstance} from 'react-test-renderer';

/**
 * A finger on a field, so far below its top, or on a button. While a field has the focus, every scroll
 * view around a button takes the tap for itself and closes the keyboard, unless it is told otherwise.
 */
export function tap(control: ReactTestInstance, locationY = 0) {
  if (String(control.type) === 'TextInput') {
    const target = control.parent?.instance;
    // The native side tells of the touch before the field has the focus.
    fireEvent(control, 'touchStart', {target, nativeEvent: {locationY}});
    return target.focus();
  }
  const field = TextInput.State.currentlyFocusedInput();
  for (let above = control.parent; above && field; above = above.parent) {
    const isScroller = String(above.type) === 'RCTScrollView';
    if (isScroller && !/handled|always/.test(above.props.keyboardShouldPersistTaps)) {
      return field.blur();
    }
  }
  fireEvent.press(control);
}
