import type {ViewStyle} from 'react-native';
import type {Snapping} from './snapping';

export const snapping: Snapping = {
  list: (axis, inset = 0) =>
    ({
      scrollSnapType: `${axis} mandatory`,
      [axis === 'x' ? 'scrollPaddingLeft' : 'scrollPaddingTop']: inset,
    }) as ViewStyle,
  item: (edge, {oneAtATime = false} = {}) =>
    ({scrollSnapAlign: edge, scrollSnapStop: oneAtATime ? 'always' : 'normal'}) as ViewStyle,
  followsProps: false,
};
