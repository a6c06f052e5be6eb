/*
 * Draws the avatar from what `useBabyPhoto` returns and hands each tap back to its `change`. With
 * an image it shows the photo, a progress bar during an upload, and an icon on top; without one it
 * shows a camera placeholder. The component keeps no state of its own.
 */
import {isValidElement, type ReactNode} from 'react';
import {type StyleProp, StyleSheet, Text, View, type ViewStyle} from 'react-native';
import {FontIcon} from '@/components/elements/FontIcon';
import {ProgressBar} from '@/components/elements/ProgressBar';
import {Touchable} from '@/components/elements/Touchable';
import {Picture} from '@/components/images/Picture';
import {Colors, circle, Typography, theme} from '@/theme';
import {scale} from '@/utils/scaling';
import {useBabyPhoto} from './useBabyPhoto';

type BabyAvatarProps = {
  /**
   * The caller's `style` is applied after this size and can override it on the frame, but the
   * photo inside follows `size` alone.
   */
  size?: number;
  style?: StyleProp<ViewStyle>;
  /** Lies over the photo in place of the camera badge. */
  renderIcon?: ReactNode;
};

/** The round photo of the youngest child; a tap lets the parent choose another one. */
export function BabyAvatar({size = 106, style, renderIcon}: BabyAvatarProps) {
  // During an upload `image` is the newly picked photo, so the progress bar is needed only in the
  // branch that has an image.
  const {image, isUploading, change} = useBabyPhoto();
  // The content is 5 smaller than the frame, 101 within 106 by default, which leaves the frame's
  // white background visible as a ring.
  const inner = circle(size - 5);
  return (
    <Touchable
      aria-label="Ảnh con"
      aria-busy={isUploading}
      activeOpacity={0.95}
      onPress={() => change()}
      style={[styles.frame, circle(size), style]}
    >
      {image ? (
        <>
          <Picture source={{uri: image}} style={inner} />
          {isUploading && <ProgressBar color={Colors.white500} style={[styles.busy, inner]} />}
          {isValidElement(renderIcon) ? (
            renderIcon
          ) : (
            <FontIcon
              name="ic-camera"
              size={scale(16)}
              color={Colors.white500}
              style={styles.badge}
            />
          )}
        </>
      ) : (
        <View style={[styles.placeholder, inner]}>
          <FontIcon name="ic-camera" size={32} color={Colors.primaryB300} />
          <Text style={styles.caption}>Ảnh con</Text>
        </View>
      )}
    </Touchable>
  );
}

/**
 * Without `as const` both values would widen to `string`, which the style types reject.
 */
const centred = {alignItems: 'center', justifyContent: 'center'} as const;

/**
 * `busy` sets no offsets: the centring of the frame is what places it over the photo.
 */
const styles = StyleSheet.create({
  frame: {...centred, backgroundColor: Colors.white500},
  busy: {position: 'absolute', backgroundColor: theme.BACKGROUND_COLOR_TRANSPARENT},
  badge: {
    ...circle(scale(28)),
    position: 'absolute',
    right: 0,
    bottom: 0,
    backgroundColor: Colors.primaryB300,
  },
  placeholder: {...centred, backgroundColor: Colors.primaryB50},
  caption: {...Typography['12m'], color: Colors.ink900},
});
