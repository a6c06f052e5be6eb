import {Image} from 'expo-image';
import type {PictureProps} from './pictureProps';

/** A picture that fills the box its style gives it. Lists use it: in a browser it costs little. */
export const Picture = ({source, ...props}: PictureProps) => (
  <Image source={source as {uri: string}} {...props} />
);
