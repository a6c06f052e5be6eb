import type {ViewStyle} from 'react-native';

/** Where it is only hidden, a browser scrolls to it when it gets the focus. */
export const clipped = {overflow: 'clip'} as unknown as ViewStyle;
