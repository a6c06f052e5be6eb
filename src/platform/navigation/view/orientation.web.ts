import {useEffect} from 'react';
import type {ViewStyle} from 'react-native';
import {orientation} from '../../orientation';
import type {ScreenOptions} from '../types';

type Orientation = NonNullable<ScreenOptions['layout']>['orientation'];

/** The application stands upright whenever another screen comes to the front. */
export function useOrientation(_wanted: Orientation, frontKey?: string) {
  // biome-ignore lint/correctness/useExhaustiveDependencies: each screen that comes to the front turns it back
  useEffect(() => orientation.lockToPortrait(), [frontKey]);
}

/** A page can't turn the window: a screen made for the other orientation lies on its side in it. */
export function turnedStyle(wanted: Orientation): ViewStyle | undefined {
  const {innerWidth: width, innerHeight: height} = window;
  if (wanted?.join() !== 'landscape' || width > height) return undefined;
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
