import type {ScrollViewProps} from 'react-native';

/** For a list above a text field: dragging it hides the keyboard. */
export const dragHidesKeyboard: Pick<ScrollViewProps, 'keyboardDismissMode'> = {
  keyboardDismissMode: 'on-drag',
};
