/*
 * Draws a picture from a web link or from the bundle inside a clipped frame. The link goes through
 * `useBrokenLink`, so a failure and its retry belong to that link alone. Unless the caller turns
 * it off, a ground as large as the frame is drawn last and covers picture and children until
 * loading ends; after a failure it returns without its spinner.
 */
import {type ReactNode, useState} from 'react';
import {Image as PlainImage, type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import {ProgressBar} from '@/components/elements/ProgressBar';
import {Colors} from '@/theme';
import {isLink, isNullOrEmpty} from '@/utils/validators';
import {Picture} from './Picture';
import {isBundled, linkOf, type PictureSource} from './sources';
import {useBrokenLink} from './useBrokenLink';

type LazyImageProps = {
  source?: PictureSource | null;
  style?: StyleProp<ViewStyle>;
  progressBarSize?: number;
  haveLoadingIndicator?: boolean;
  resizeMode?: 'cover' | 'contain';
  /** Draws with the platform's plain image, which also takes local files. */
  fallback?: boolean;
  children?: ReactNode;
};

/** A picture under a spinner until it has loaded. One that fails to leaves an empty ground. */
export function LazyImage({
  source,
  style,
  progressBarSize = 24,
  haveLoadingIndicator = true,
  resizeMode = 'cover',
  fallback = false,
  children,
}: LazyImageProps) {
  const [isLoading, setIsLoading] = useState(true);
  const link = linkOf(source);
  const [isBroken, markBroken] = useBrokenLink(link);
  // An empty link gives nothing to load, so a spinner over it would have no end to wait for.
  const hasPicture = Boolean(link) || isBundled(source);
  // A link such as '/data/photo.jpg' is foreign and needs `fallback`. A bundled picture may carry
  // a uri in a browser too, so it is excepted here.
  const isForeign = Boolean(link) && !isBundled(source) && !isLink(link);
  if (isEmpty(source) || (isForeign && !fallback)) return <View style={style} />;

  const picture = {
    source: source as {uri: string},
    onError: markBroken,
    // A failure ends the loading too; from then on `isBroken` alone keeps the ground in place.
    onLoadEnd: () => setIsLoading(false),
    style: styles.picture,
  };
  return (
    <View style={[styles.frame, style]}>
      {fallback ? (
        <PlainImage {...picture} resizeMode={resizeMode} />
      ) : (
        <Picture {...picture} contentFit={resizeMode} />
      )}
      {children}
      {(isLoading || isBroken) && hasPicture && haveLoadingIndicator && (
        <ProgressBar loading={!isBroken} size={progressBarSize} style={styles.loader} />
      )}
    </View>
  );
}

const isEmpty = (source: PictureSource | null | undefined) =>
  typeof source !== 'number' && isNullOrEmpty(source);

const styles = StyleSheet.create({
  frame: {overflow: 'hidden'},
  picture: {position: 'absolute', top: 0, left: 0, width: '100%', height: '100%'},
  loader: {...StyleSheet.absoluteFill, backgroundColor: Colors.white500},
});
