import {Keyboard, type ScrollViewProps} from 'react-native';

/**
 * A browser's list would hide the keyboard at every scroll, also at the one by which the field comes
 * into view.
 */
export const dragHidesKeyboard: ScrollViewProps = {onTouchMove: () => Keyboard.dismiss()};
