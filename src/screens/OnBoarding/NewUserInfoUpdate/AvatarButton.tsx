/*
 * A round button for a profile picture: it shows the picked photo, or a dashed placeholder while
 * there is none, with a camera badge on top. It keeps no photo of its own, so a new picture
 * appears once the parent passes one in.
 */
import {Image} from 'expo-image';
import {StyleSheet, View} from 'react-native';
import {FontIcon} from '@/components/elements/FontIcon';
import {Touchable} from '@/components/elements/Touchable';
import {usePressDebounce} from '@/components/hooks/usePressDebounce';
import type {PickedPhoto} from '@/platform/photoPicker';
import {Colors} from '@/theme';
import {scale} from '@/utils/scaling';

/**
 * Without a photo the button shows the placeholder, and its label speaks of choosing instead of
 * changing.
 */
type AvatarButtonProps = {photo?: PickedPhoto; onPress: () => void};

export function AvatarButton({photo, onPress}: AvatarButtonProps) {
  // Presses go through the debounced function, and press() is called without the touch event.
  const press = usePressDebounce(onPress);
  return (
    <Touchable
      aria-label={photo ? 'Đổi ảnh đại diện' : 'Chọn ảnh đại diện'}
      onPress={() => press()}
      style={styles.button}
    >
      {photo ? (
        <Image source={{uri: photo.uri}} contentFit="cover" style={styles.circle} />
      ) : (
        <View style={[styles.circle, styles.empty]}>
          <FontIcon name="ic-bunus" color={Colors.ink400} />
        </View>
      )}
      <View style={styles.badge}>
        <FontIcon name="ic-camera" size={16} color={Colors.white500} />
      </View>
    </Touchable>
  );
}

/**
 * The circle's radius is half of this, so width, height and radius have to change together.
 */
const SIZE = scale(80);

const styles = StyleSheet.create({
  button: {alignSelf: 'center', marginTop: 24},
  circle: {width: SIZE, height: SIZE, borderRadius: SIZE / 2},
  empty: {
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: Colors.ink400,
    backgroundColor: Colors.white500,
  },
  badge: {
    position: 'absolute',
    top: 0,
    right: -4,
    width: 28,
    height: 28,
    borderRadius: 14,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.primaryA500,
  },
});
