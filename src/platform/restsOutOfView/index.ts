import type {ViewStyle} from 'react-native';

/** The style of a view that costs nothing while it is scrolled away. A phone needs none. */
export const restsOutOfView: ViewStyle = {};
