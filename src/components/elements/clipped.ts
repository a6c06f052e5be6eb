import type {ViewStyle} from 'react-native';

/** Cuts off what lies beside a view. */
export const clipped: ViewStyle = {overflow: 'hidden'};
