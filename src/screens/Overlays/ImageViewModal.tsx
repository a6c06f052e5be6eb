/*
 * Shows one animated picture if urlGif is set, and otherwise a gallery that starts at index. The
 * Back key, the close button, a pull on the gallery and a press beside the animated picture all
 * run the same close function, which hands this screen's componentId to closeModal.
 */
import {StyleSheet, useWindowDimensions, View} from 'react-native';
import {Touchable} from '@/components/elements/Touchable';
import {useBackKey} from '@/components/hooks/useBackKey';
import {Image} from '@/components/images/Image';
import {closeModal} from '@/components/modals/closeModal';
import type {ScreenProps} from '@/navigation/params';
import type {Screens} from '@/navigation/Screens';
import {theme} from '@/theme';
import {CloseButton} from './CloseButton';
import {PictureGallery} from './PictureGallery';

/** Pictures over the screen: to swipe through and zoom, or one animated picture. */
export function ImageViewModal({
  componentId,
  images = [],
  index = 0,
  urlGif,
}: ScreenProps<typeof Screens.ImageViewModal>) {
  const close = () => closeModal(componentId);
  useBackKey(close);

  return (
    <View style={styles.screen}>
      {urlGif ? (
        <AnimatedPicture url={urlGif} onPressBeside={close} />
      ) : (
        <PictureGallery images={images} index={index} onPullDown={close} />
      )}
      <CloseButton iconSize={urlGif ? 30 : 20} onPress={close} />
    </View>
  );
}

/**
 * The touch area fills the whole screen and comes first, so the picture is drawn above it.
 */
function AnimatedPicture({url, onPressBeside}: {url: string; onPressBeside: () => void}) {
  // The picture gets a square as wide as the window and is fitted into it whole. The hook follows
  // a change of the window's size.
  const {width} = useWindowDimensions();
  return (
    <View style={styles.center}>
      <Touchable
        aria-label="Đóng"
        activeOpacity={1}
        onPress={() => onPressBeside()}
        style={StyleSheet.absoluteFill}
      />
      <Image source={{uri: url}} contentFit="contain" style={{width, height: width}} />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: {flex: 1, backgroundColor: theme.BACKGROUND_COLOR_TRANSPARENT},
  center: {flex: 1, alignItems: 'center', justifyContent: 'center'},
});
