// Android's keyboard. It opens for a field that is given the focus. The back key closes it and leaves
// the field its focus, and React Native gives no field the focus twice.
import {DeviceEventEmitter, TextInput} from 'react-native';
import {WINDOW} from './display';

export const KEYBOARD_HEIGHT = 310;

export const keyboard = {isOpen: false};

function show(isOpen: boolean) {
  if (keyboard.isOpen === isOpen) return;
  keyboard.isOpen = isOpen;
  const screenY = WINDOW.height - (isOpen ? KEYBOARD_HEIGHT : 0);
  DeviceEventEmitter.emit(isOpen ? 'keyboardDidShow' : 'keyboardDidHide', {
    duration: 0,
    endCoordinates: {screenX: 0, screenY, width: WINDOW.width, height: WINDOW.height - screenY},
  });
}
export const closeKeyboard = () => show(false);

type Field = {props: TextInput['props']};

const {Commands} = jest.requireActual(
  'react-native/Libraries/Components/TextInput/AndroidTextInputNativeComponent',
);
Object.assign(Commands, {
  focus({props}: Field) {
    props.onFocus?.({} as never);
    show(true);
  },
  blur({props}: Field) {
    props.onBlur?.({} as never);
    show(false);
  },
});

const {focusTextInput, blurTextInput, currentlyFocusedInput} = TextInput.State;
Object.assign(TextInput.prototype, {
  focus(this: never) {
    focusTextInput(this);
  },
  blur(this: never) {
    blurTextInput(this);
  },
  componentWillUnmount(this: never) {
    blurTextInput(this);
  },
  isFocused(this: unknown) {
    return currentlyFocusedInput() === this;
  },
});
