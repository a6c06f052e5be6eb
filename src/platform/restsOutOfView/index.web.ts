import type {ViewStyle} from 'react-native';

/** A browser goes on drawing what has been scrolled away, at the cost of what is in view. */
export const restsOutOfView = {contentVisibility: 'auto'} as ViewStyle;
