import {Image} from 'expo-image';
import {useCallback, useRef, useState} from 'react';
import {StyleSheet, useWindowDimensions, View} from 'react-native';
import {scheduleOnRN} from 'react-native-worklets';
import {fitContainer, Gallery, type GalleryRefType} from 'react-native-zoom-toolkit';
import {ProgressBar} from '@/components/elements/ProgressBar';
import {useBrokenLink} from '@/components/images/useBrokenLink';
import {Colors, Constants} from '@/theme';
import {useArrowKeys} from './useArrowKeys';
import {usePull} from './usePull';

const placeholder = require('@assets/imgs/image-placeholder.webp');

/** How far a picture is pulled down to close the gallery. */
const PULL_TO_CLOSE = 80;

type Picture = {url: string};
type PictureGalleryProps = {images: Picture[]; index: number; onPullDown: () => void};

/** Swipe between pictures, pinch or double tap to zoom, pull down to close. */
export function PictureGallery({images, index, onPullDown}: PictureGalleryProps) {
  const onVerticalPull = useCallback(
    ({translateY, released}: {translateY: number; released: boolean}) => {
      'worklet';
      if (released && translateY > PULL_TO_CLOSE) scheduleOnRN(onPullDown);
    },
    [onPullDown],
  );
  const gallery = useRef<GalleryRefType>(null);
  const frame = usePull(gallery, distance => {
    if (distance > PULL_TO_CLOSE) onPullDown();
  });
  const [current, setCurrent] = useState(index);
  useArrowKeys(by => {
    if (images[current + by]) gallery.current?.setIndex(current + by);
  });
  return (
    <View ref={frame} style={styles.frame}>
      <Gallery
        ref={gallery}
        onIndexChange={setCurrent}
        data={images}
        initialIndex={index}
        keyExtractor={(image, position) => `${position} ${image.url}`}
        renderItem={({url}, position) => (
          <FittedPicture
            url={url}
            name={`Ảnh ${position + 1} trên ${images.length}`}
            isInFront={position === current}
          />
        )}
        onVerticalPull={onVerticalPull}
      />
    </View>
  );
}

type FittedPictureProps = {url: string; name: string; isInFront: boolean};

function FittedPicture({url, name, isInFront}: FittedPictureProps) {
  const window = useWindowDimensions();
  const [shape, setShape] = useState(1);
  const [isLoading, setIsLoading] = useState(true);
  const [isBroken, markBroken] = useBrokenLink(url);
  return (
    <View style={fitContainer(shape, window)}>
      <Image
        source={isBroken ? placeholder : {uri: url}}
        accessibilityLabel={name}
        onLoad={({source}) => setShape(source.width / source.height || 1)}
        onError={markBroken}
        onLoadEnd={() => setIsLoading(false)}
        style={StyleSheet.absoluteFill}
      />
      {isInFront && !isLoading && !isBroken && <FullSizePicture url={url} />}
      <ProgressBar loading={isLoading} color={Colors.white500} />
    </View>
  );
}

/**
 * Lies over the picture that a phone has shrunk to the screen, and shows its details when she zooms.
 * With "fill" Android shrinks only what would be too large to draw; an iPhone has to be told.
 */
const FullSizePicture = ({url}: {url: string}) => (
  <Image
    aria-hidden
    source={{uri: url}}
    contentFit="fill"
    allowDownscaling={!Constants.isIOS}
    style={StyleSheet.absoluteFill}
  />
);

const styles = StyleSheet.create({frame: {flex: 1}});
