import type {ViewStyle} from 'react-native';
import type {ScreenOptions} from '../types';

type Orientation = NonNullable<ScreenOptions['layout']>['orientation'];

/** A page can't turn the window. */
export const useOrientation = (_orientation: Orientation) => {};

/** Instead, a screen made for the other orientation lies on its side in the window. */
export function turnedStyle(orientation: Orientation): ViewStyle | undefined {
  const {innerWidth: width, innerHeight: height} = window;
  if (orientation?.join() !== 'landscape' || width > height) return undefined;
  return {
    position: 'absolute',
    top: 0,
    left: width,
    width: height,
    height: width,
    transform: [{rotate: '90deg'}],
    transformOrigin: 'top left',
  };
}
