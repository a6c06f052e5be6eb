/*
 * Captures a mounted view as a JPEG file and measures that file, not the view.
 */
import {Image} from 'react-native';
import {captureRef} from 'react-native-view-shot';
import type {CaptureView} from './types';

export const captureView: CaptureView = async view => {
  if (!view.current) throw new Error('The view is not shown');
  const uri = await captureRef(view, {format: 'jpg', quality: 1});
  const {width, height} = await Image.getSize(uri);
  return {uri, width, height, filename: uri.slice(uri.lastIndexOf('/') + 1)};
};
