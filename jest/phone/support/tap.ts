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

const isView = ({type}: ReactTestInstance) => typeof type === 'string';
const viewsIn = ({children}: ReactTestInstance) =>
  children.flatMap(child =>
    typeof child === 'string' ? [] : child.findAll(isView, {deep: false}),
  );

/** Whether a finger anywhere on the view finds it, or something in it. */
const takesTouch = (view: ReactTestInstance): boolean =>
  view.props.pointerEvents === 'box-none'
    ? viewsIn(view).some(takesTouch)
    : view.props.pointerEvents !== 'none';

/**
 * Whether an iPhone's finger reaches a control through the layers above it, each of which fills the
 * display. Android's layers take every touch, whatever their own `pointerEvents` say.
 */
export function isReached(control: ReactTestInstance) {
  let view = control;
  for (let above = control.parent; above; above = above.parent) {
    if (!isView(above)) continue;
    const siblings = String(above.type) === 'RNSScreenContainer' ? viewsIn(above) : [view];
    if (siblings.slice(siblings.indexOf(view) + 1).some(takesTouch)) return false;
    view = above;
  }
  return true;
}
