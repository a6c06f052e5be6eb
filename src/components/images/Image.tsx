import {type ImageProps, Image as LibraryImage} from 'expo-image';
import {linkOf, type PictureSource} from './sources';
import {useBrokenLink} from './useBrokenLink';

/** The library's picture for what comes over the net. One that failed shows once the line is back. */
export function Image({source, onError, ...props}: ImageProps) {
  const link = typeof source === 'string' ? source : linkOf(source as PictureSource);
  const [isBroken, markBroken] = useBrokenLink(link);
  return (
    <LibraryImage
      // A phone loads it again only when its source has changed.
      source={isBroken ? null : source}
      onError={event => {
        markBroken();
        onError?.(event);
      }}
      {...props}
    />
  );
}
