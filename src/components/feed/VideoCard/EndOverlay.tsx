/*
 * Covers an ended video with a dark shade, two buttons and a strip of products. It runs no
 * animation of its own: the parent drives `visibility` and `productsY`, and the styles here derive
 * opacity, scale and height from them. The props that it does not use itself are passed on to the
 * product list.
 */
import {StyleSheet, Text, View} from 'react-native';
import Animated, {
  type SharedValue,
  useAnimatedStyle,
  useDerivedValue,
} from 'react-native-reanimated';
import type {PostProduct} from '@/api/posts';
import {Touchable} from '@/components/elements/Touchable';
import {useSharedFlag} from '@/components/hooks/useSharedFlag';
import {ListProduct} from '@/components/PostCards';
import type {CardTraits} from '@/components/PostCards/types';
import {Colors, Typography} from '@/theme';
import {Icon, IconAssets, type IconDrawing} from '@/theme/IconAssets';

type EndOverlayProps = {
  products: readonly PostProduct[];
  /** 0 to 1. */
  visibility: SharedValue<number>;
  /**
   * 0 to 1, the part of the strip's full height that has risen into view.
   */
  productsY: SharedValue<number>;
  listName: string;
  postId: number;
  analyticsTraits: CardTraits;
  onPressReplay: () => void;
  onPressShare: () => void;
  onPressItem: (action: string) => void;
};

/**
 * Used twice: as the height of the risen strip, and as the space the buttons leave free below them
 * when there are products. Both must agree, or the buttons are centred over the wrong area.
 */
const PRODUCTS_HEIGHT = 128;
/** The buttons grow in the last moment of the fade. */
const BUTTONS_FROM = 0.99;

/** What lies over a video that has ended: again, share it, and its products. */
export function EndOverlay({
  products,
  visibility,
  productsY,
  onPressReplay,
  onPressShare,
  ...list
}: EndOverlayProps) {
  // Brings the shared value into React, so that nothing of the overlay is mounted while the video
  // plays and no press can land on it.
  const isShown = useSharedFlag(visibility);
  // Stretches the last hundredth of the fade to the whole range: 0.99 gives 0, 0.995 gives 0.5 and
  // 1 gives 1. Below 0.99 the result would be negative and mirror the buttons, which the maximum
  // with 0 prevents.
  const size = useDerivedValue(() =>
    Math.max(0, (visibility.value - BUTTONS_FROM) / (1 - BUTTONS_FROM)),
  );
  // Stops at 0.5, so the last picture of the video stays visible under the black.
  const fade = useAnimatedStyle(() => ({opacity: visibility.value / 2}));
  const grow = useAnimatedStyle(() => ({transform: [{scale: size.value}]}));
  // At 0.5 the strip is 64 high. It is anchored to the bottom and hides its overflow, so the list
  // is uncovered as it grows.
  const rise = useAnimatedStyle(() => ({height: productsY.value * PRODUCTS_HEIGHT}));

  // Has to come after the hooks, which must run in the same number on every render.
  if (!isShown) return null;
  return (
    <>
      <Animated.View style={[styles.shade, fade]} />
      <Animated.View
        pointerEvents="box-none"
        style={[styles.buttons, products.length > 0 && styles.overProducts, grow]}
      >
        <EndButton label="Xem lại" icon={IconAssets.replay} onPress={onPressReplay} />
        <EndButton label="Chia sẻ" icon={IconAssets.share2} onPress={onPressShare} />
      </Animated.View>
      <Animated.View style={[styles.products, rise]}>
        <View style={styles.list}>
          <ListProduct {...list} data={products} />
        </View>
      </Animated.View>
    </>
  );
}

type EndButtonProps = {label: string; icon: IconDrawing; onPress: () => void};

const EndButton = ({label, icon, onPress}: EndButtonProps) => (
  <Touchable onPress={onPress} style={styles.button}>
    <Icon source={icon} width={24} height={24} fill={Colors.white500} />
    <Text style={styles.label}>{label}</Text>
  </Touchable>
);

const styles = StyleSheet.create({
  shade: {...StyleSheet.absoluteFill, backgroundColor: Colors.black, pointerEvents: 'none'},
  buttons: {
    ...StyleSheet.absoluteFill,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 32,
  },
  overProducts: {bottom: PRODUCTS_HEIGHT},
  button: {minWidth: 72, minHeight: 56, alignItems: 'center', justifyContent: 'center'},
  label: {...Typography['14m'], marginTop: 4, color: Colors.white500},
  products: {position: 'absolute', left: 0, right: 0, bottom: 0, overflow: 'hidden'},
  // Only a part of the list's own margins fits in.
  list: {marginTop: -8},
});
