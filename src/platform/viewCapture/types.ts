import type {RefObject} from 'react';
import type {View} from 'react-native';

type CapturedPicture = {uri: string; width: number; height: number; filename: string};

/**
 * Makes a temporary JPEG picture, of the best quality, of what a view shows. The view needs
 * `collapsable={false}` and a background of its own.
 */
export type CaptureView = (view: RefObject<View | null>) => Promise<CapturedPicture>;
