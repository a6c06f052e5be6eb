import {fireEvent} from '@testing-library/react-native/pure';
import {TextInput} from 'react-native';
import type {ReactTestInstance} from 'react-test-renderer';

/**
 * A finger on a field or a button. While a field has the focus, every scroll view around a button takes
 * the tap for itself and closes the keyboard, unless it is told otherwise.
 */
export function tap(control: ReactTestInstance) {
  if (String(control.type) === 'TextInput') return control.parent?.instance.focus();
  const field = TextInput.State.currentlyFocusedInput();
  for (let above = control.parent; above && field; above = above.parent) {
    const isScroller = String(above.type) === 'RCTScrollView';
    if (isScroller && !/handled|always/.test(above.props.keyboardShouldPersistTaps)) {
      return field.blur();
    }
  }
  fireEvent.press(control);
}
