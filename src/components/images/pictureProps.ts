import type {ImageStyle, StyleProp} from 'react-native';
import type {PictureSource} from './sources';

export type PictureProps = {
  source: PictureSource;
  contentFit?: 'cover' | 'contain' | 'fill' | 'none' | 'scale-down';
  /** It has loaded, or has failed to. */
  onLoadEnd?: () => void;
  onError?: () => void;
  style?: StyleProp<ImageStyle>;
};
