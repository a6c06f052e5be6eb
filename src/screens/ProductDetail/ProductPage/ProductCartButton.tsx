// The cart button that floats over the product page. It can be dragged out of the way.
import {useMemo} from 'react';
import {StyleSheet, Text, useWindowDimensions, View} from 'react-native';
import {Gesture, GestureDetector} from 'react-native-gesture-handler';
import Animated, {
  type SharedValue,
  useAnimatedStyle,
  useDerivedValue,
  useSharedValue,
  withSpring,
} from 'react-native-reanimated';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {useSelector} from 'react-redux';
import {DragArea} from '@/components/elements/DragArea';
import {TapArea} from '@/components/elements/TapArea';
import {selectKnownItemInCart} from '@/store/cart/slices';
import {Colors, Typography} from '@/theme';
import {Icon, IconAssets} from '@/theme/IconAssets';

/**
 * The opacity is a shared value, so the owner can fade the button without rendering it again.
 */
type ProductCartButtonProps = {opacity: SharedValue<number>; onPressCart?: () => void};

const SIZE = 48;
/**
 * Kept from the right edge by the style and from the left edge by the end of a drag, so both sides
 * look alike.
 */
const MARGIN = 20;

/** Glides after two offsets. */
function useFollowAnimatedPosition({x, y}: Record<'x' | 'y', SharedValue<number>>) {
  // Each change of the offset starts a spring towards the new value. The disc therefore trails the
  // finger a little during a drag, and glides to the edge when x jumps at the end of it.
  const followX = useDerivedValue(() => withSpring(x.value));
  const followY = useDerivedValue(() => withSpring(y.value));
  const rStyle = useAnimatedStyle(() => ({
    transform: [{translateX: followX.value}, {translateY: followY.value}],
  }));
  return {followX, followY, rStyle};
}

export function ProductCartButton({opacity, onPressCart}: ProductCartButtonProps) {
  const {width} = useWindowDimensions();
  const {bottom} = useSafeAreaInsets();
  // Undefined and 0 differ here: undefined leaves out the badge and the number in the label, while
  // 0 is shown as a number.
  const count = useSelector(selectKnownItemInCart);
  const x = useSharedValue(0);
  const y = useSharedValue(0);
  // Where the disc stood when the present drag began. A pan reports its translation from its own
  // start, so without this a second drag would begin again from the resting place.
  const start = useSharedValue({x: 0, y: 0});
  const {rStyle} = useFollowAnimatedPosition({x, y});
  const fade = useAnimatedStyle(() => ({opacity: opacity.value}));

  // Memoized so that a new cart count does not build another gesture; only a new window width
  // does, since the end of a drag is worked out from it.
  const drag = useMemo(
    () =>
      Gesture.Pan()
        .onStart(() => {
          start.value = {x: x.value, y: y.value};
        })
        .onUpdate(({translationX, translationY}) => {
          x.value = start.value.x + translationX;
          y.value = start.value.y + translationY;
        })
        .onEnd(() => {
          // x is the distance from the resting place at the right, and negative to the left of it.
          // With a width of 360 the limit is 180 - 40 = 140: let go at -150 the disc goes left, at
          // -100 it returns to 0.
          const isNearerLeft = Math.abs(x.value) > width / 2 - 2 * MARGIN;
          // The left stop for a width of 360 is 48 + 40 - 360 = -272, which leaves 360 - 20 - 48 -
          // 272 = 20 before the left edge. Only x is changed, so the disc keeps the height at
          // which it was let go.
          x.value = isNearerLeft ? SIZE + 2 * MARGIN - width : 0;
        }),
    [start, x, y, width],
  );

  return (
    <GestureDetector gesture={drag}>
      <Animated.View style={[styles.place, {bottom: bottom + 130}, rStyle, fade]}>
        <DragArea>
          <TapArea
            aria-label={count === undefined ? 'Xem giỏ hàng' : `Xem giỏ hàng, ${count} sản phẩm`}
            activeOpacity={1}
            onPress={onPressCart}
            style={styles.disc}
          >
            <Icon source={IconAssets.shop} style={styles.icon} />
            {count !== undefined && (
              <View style={styles.badge}>
                <Text allowFontScaling={false} style={styles.count}>
                  {count}
                </Text>
              </View>
            )}
          </TapArea>
        </DragArea>
      </Animated.View>
    </GestureDetector>
  );
}

/**
 * The place is tied to the right and bottom edges, which is why an offset of 0 means the right
 * side. The bottom itself is set in the component, as it depends on the inset.
 */
const styles = StyleSheet.create({
  place: {position: 'absolute', right: MARGIN, zIndex: 2},
  disc: {
    width: SIZE,
    height: SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
    borderRadius: SIZE / 2,
    borderColor: Colors.black,
    backgroundColor: Colors.white500,
  },
  icon: {left: -2, top: 3},
  badge: {
    position: 'absolute',
    top: 4,
    right: 4,
    minWidth: 16,
    height: 16,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 8,
    backgroundColor: Colors.brandB,
  },
  count: {...Typography['10m'], color: Colors.white500},
});
