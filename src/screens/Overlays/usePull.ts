import type {Ref, RefObject} from 'react';
import type {View} from 'react-native';
import type {GalleryRefType} from 'react-native-zoom-toolkit';

/** On a phone the gallery knows by itself when a picture is pulled down. */
export const usePull = (
  _gallery: RefObject<GalleryRefType | null>,
  _onRelease: (distance: number) => void,
): Ref<View> | undefined => undefined;
