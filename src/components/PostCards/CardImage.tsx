import {Image} from 'expo-image';
import {memo, type ReactNode, useState} from 'react';
import {Image as PlainImage, type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import {Touchable} from '@/components/elements/Touchable';
import {usePressDebounce} from '@/components/hooks/usePressDebounce';
import {Picture} from '@/components/images/Picture';
import {isBundled, linkOf, type PictureSource} from '@/components/images/sources';
import {useBrokenLink} from '@/components/images/useBrokenLink';
import {Colors} from '@/theme';
import {isLink} from '@/utils/validators';
import {SensitiveCover} from './SensitiveCover';

const placeholder = require('@assets/imgs/image-placeholder.webp');

type CardImageProps = {
  source?: PictureSource | null;
  width: number;
  height: number;
  style?: StyleProp<ViewStyle>;
  /** Starts the picture under a cover. */
  isSensitive?: boolean;
  /** The source is a local file, of a post that is being uploaded. */
  fallback?: boolean;
  onPress?: () => void;
  /** Drawn over the picture. */
  children?: ReactNode;
  /** What a tap does. */
  'aria-label'?: string;
};

/** One picture of a post, at a size known before it has loaded. */
export const CardImage = memo(function CardImage(props: CardImageProps) {
  const {source, width, height, style, fallback} = props;
  const link = linkOf(source);
  if (!isBundled(source) && !isLink(link) && !(fallback && link)) {
    return <Image source={placeholder} style={[{width, height}, style as object]} />;
  }
  // Another picture in the same place of a list starts anew, covered if it has to be.
  return <Tile key={link} {...props} />;
});

function Tile({
  source,
  width,
  height,
  style,
  isSensitive = false,
  fallback,
  onPress,
  children,
  'aria-label': label = 'Xem ảnh',
}: CardImageProps) {
  const [isCovered, setIsCovered] = useState(isSensitive);
  const [isBroken, markBroken] = useBrokenLink(linkOf(source));
  const press = usePressDebounce(onPress);
  const size = {width, height};
  const picture = {
    source: isBroken ? placeholder : (source as {uri: string}),
    onError: markBroken,
    style: size,
  };
  return (
    <View style={[styles.tile, size, style]}>
      {fallback ? <PlainImage {...picture} /> : <Picture {...picture} />}
      {isCovered && <SensitiveCover width={width} onReveal={() => setIsCovered(false)} />}
      {!isCovered && onPress && (
        <Touchable
          aria-label={label}
          activeOpacity={1}
          onPress={() => press()}
          style={[styles.tapArea, size]}
        />
      )}
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  tile: {overflow: 'hidden', backgroundColor: Colors.ink50},
  tapArea: {position: 'absolute', top: 0, left: 0},
});
