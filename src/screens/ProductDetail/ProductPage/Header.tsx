// The bar over the product page. It is clear over the pictures, and white once they are gone.
import {memo, type ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import Animated, {clamp, type DerivedValue, useAnimatedStyle} from 'react-native-reanimated';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {useSelector} from 'react-redux';
import type {ProductRecord} from '@/api/shop/records';
import {Afterwards} from '@/components/elements/Afterwards';
import {Badge} from '@/components/elements/Badge';
import {TapArea} from '@/components/elements/TapArea';
import {selectItemInCart} from '@/store/cart/slices';
import {Colors, Typography} from '@/theme';
import {IconAssets, type IconDrawing} from '@/theme/IconAssets';
import {shareContent} from '@/utils/helpers/display';
import type {Engaging} from './section';
import {openCart} from './useBuying';

type HeaderProps = Engaging & {
  /** 0 over the pictures and 1 past them. It may lie beyond both. */
  progress: DerivedValue<number>;
  /**
   * Absent until the product has loaded; the bar is drawn all the same, and sharing does nothing
   * until then.
   */
  product?: ProductRecord;
  onPressBack: () => void;
};

/** Without the inset of the status bar. */
export const HEADER_HEIGHT = 48;

/**
 * The scroll reaches the bar as a derived value, not as a plain number, so scrolling changes the
 * two animated styles without a new render. A render is needed only for new props, another inset
 * or another cart count.
 */
export const Header = memo(function Header({
  progress,
  product,
  onPressBack,
  logEngagementEvent,
}: HeaderProps) {
  const {top} = useSafeAreaInsets();
  const count = useSelector(selectItemInCart);
  // The clamp is needed because progress runs past both ends: -0.3 gives 0 and 1.4 gives 1.
  const appearing = useAnimatedStyle(() => ({opacity: clamp(progress.value, 0, 1)}));
  // The exact complement of the style above. At a progress of 0.25 the white ground and the dark
  // icons stand at 0.25, and the grey discs behind the icons at 0.75.
  const vanishing = useAnimatedStyle(() => ({opacity: 1 - clamp(progress.value, 0, 1)}));

  function share() {
    // Stops before the event is logged, so a press that has nothing to share is not reported
    // either.
    if (!product?.url) return;
    logEngagementEvent('Share product');
    shareContent('Vemalo', product.name ?? '', product.url, product.url);
  }

  // Only opacities change, which costs a slow phone least: the dark icon comes up over the white one.
  const button = (label: string, Drawing: IconDrawing, onPress: () => void, badge?: ReactNode) => (
    <TapArea aria-label={label} hitSlop={5} onPress={onPress} style={styles.button}>
      <Animated.View style={[styles.layer, styles.backdrop, vanishing]} />
      <View style={styles.layer}>
        <Drawing width={20} height={20} fill={Colors.white500} />
      </View>
      <Afterwards>
        <Animated.View style={[styles.layer, appearing]}>
          <Drawing width={20} height={20} fill={Colors.ink900} />
        </Animated.View>
      </Afterwards>
      {badge}
    </TapArea>
  );

  // Above the buttons lie the inset and 8 of padding, and a button takes 32 plus a margin of 4
  // above and below. Without the inset that is 8 + 40 = 48, the value of HEADER_HEIGHT, so change
  // these numbers together.
  return (
    <View style={[styles.header, {paddingTop: top + 8}]}>
      <Afterwards>
        <Animated.View style={[styles.ground, appearing]} />
      </Afterwards>
      {button('Quay lại', IconAssets.ic_back, onPressBack)}
      <View style={styles.gap} />
      {button(
        count > 0 ? `Giỏ hàng, ${count} sản phẩm` : 'Giỏ hàng',
        IconAssets.cart,
        openCart,
        count > 0 && (
          <Badge
            value={count}
            size={14}
            status="highlight"
            containerStyle={styles.badgePlace}
            badgeStyle={styles.badge}
            textStyle={styles.count}
          />
        ),
      )}
      {button('Chia sẻ', IconAssets.share2, share)}
    </View>
  );
});

/**
 * The bar is absolute so that the page can slide under it, and it needs the zIndex because
 * ProductDetail draws it before the content. The radius of the backdrop is half the 32 of the
 * button, which makes it a disc.
 */
const styles = StyleSheet.create({
  header: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    zIndex: 1,
    flexDirection: 'row',
    gap: 10,
    paddingHorizontal: 12,
  },
  ground: {
    ...StyleSheet.absoluteFill,
    borderBottomWidth: 1,
    borderBottomColor: Colors.ink50,
    backgroundColor: Colors.white500,
  },
  gap: {flex: 1},
  button: {width: 32, height: 32, marginVertical: 4},
  layer: {...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center'},
  backdrop: {borderRadius: 16, backgroundColor: 'rgba(38, 50, 56, 0.5)'},
  badgePlace: {position: 'absolute', top: -4, right: -4},
  badge: {borderWidth: 1, borderRadius: 16},
  count: {...Typography['10m'], lineHeight: 12, paddingHorizontal: 3},
});
