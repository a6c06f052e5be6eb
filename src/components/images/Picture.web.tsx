import type {CSSProperties} from 'react';
import {StyleSheet} from 'react-native';
import type {PictureProps} from './pictureProps';
import {linkOf} from './sources';
import {useBrokenLink} from './useBrokenLink';

/** Drawn for a picture that didn't come, in place of the browser's sign: the ground shows through. */
const NOTHING = 'data:image/svg+xml,<svg xmlns="http://www.w3.org/2000/svg"/>';

// The image library adds some ten components and a second element to each picture in a browser.
export function Picture({source, contentFit = 'cover', onLoadEnd, onError, style}: PictureProps) {
  const link = linkOf(source);
  const [isBroken, markBroken] = useBrokenLink(link);
  return (
    <img
      key={link}
      alt=""
      src={isBroken ? NOTHING : link || undefined}
      decoding="async"
      draggable={false}
      onLoad={onLoadEnd}
      onError={() => {
        markBroken();
        onError?.();
        onLoadEnd?.();
      }}
      style={{objectFit: contentFit, ...(StyleSheet.flatten(style) as CSSProperties)}}
    />
  );
}
