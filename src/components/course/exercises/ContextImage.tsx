/*
 * Draws a picture, fitted whole into its box, as a button that opens a full view of the same
 * address. Nothing is drawn without an address.
 */
import {memo} from 'react';
import {type StyleProp, StyleSheet, type ViewStyle} from 'react-native';
import {Touchable} from '@/components/elements/Touchable';
import {usePressDebounce} from '@/components/hooks/usePressDebounce';
import {Image} from '@/components/images/Image';
import {pushModal} from '@/navigation';
import {Screens} from '@/navigation/Screens';
import {Colors} from '@/theme';
import {scale} from '@/utils/scaling';
import {isNullOrEmpty} from '@/utils/validators';

type ContextImageProps = {
  /** Its address. */
  content?: string | null;
  style?: StyleProp<ViewStyle>;
};

/** A picture to look at before answering; a tap shows it in full. */
export const ContextImage = memo(function ContextImage({content, style}: ContextImageProps) {
  const url = content ?? '';
  // The debounce keeps a double tap from opening two views. A modal that fails to open is ignored,
  // as the picture stays where it is.
  const press = usePressDebounce(() => {
    pushModal(Screens.ImageViewModal, {images: [{url}]}).catch(() => {});
  });
  // This follows the debounce hook, which must run on each drawing, with or without an address.
  if (isNullOrEmpty(url)) return null;
  return (
    <Touchable aria-label="Xem ảnh" onPress={() => press()} style={[styles.box, style]}>
      <Image source={{uri: url}} contentFit="contain" style={styles.picture} />
    </Touchable>
  );
});

/**
 * The caller's style comes after this box, so it can replace the height and margins, as the flash
 * card does.
 */
const styles = StyleSheet.create({
  box: {
    height: scale(176),
    marginHorizontal: 16,
    marginBottom: 24,
    borderRadius: 6,
    overflow: 'hidden',
    backgroundColor: Colors.white500,
  },
  picture: {width: '100%', height: '100%'},
});
