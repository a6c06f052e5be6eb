import type {CSSProperties} from 'react';
import {StyleSheet} from 'react-native';
import type {PictureProps} from './pictureProps';
import {linkOf} from './sources';

// The image library adds some ten components and a second element to each picture in a browser.
export const Picture = ({
  source,
  contentFit = 'cover',
  onLoadEnd,
  onError,
  style,
}: PictureProps) => (
  <img
    alt=""
    src={linkOf(source) || undefined}
    decoding="async"
    draggable={false}
    onLoad={onLoadEnd}
    onError={() => {
      onError?.();
      onLoadEnd?.();
    }}
    style={{objectFit: contentFit, ...(StyleSheet.flatten(style) as CSSProperties)}}
  />
);
