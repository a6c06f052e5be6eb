import {Image} from './Image';
import type {PictureProps} from './pictureProps';
import {linkOf} from './sources';

/**
 * A picture that fills the box its style gives it. Lists use it: in a browser it costs little, and in a
 * row that is reused the picture before it goes at once.
 */
export const Picture = ({source, ...props}: PictureProps) => (
  <Image source={source as {uri: string}} recyclingKey={linkOf(source)} {...props} />
);
