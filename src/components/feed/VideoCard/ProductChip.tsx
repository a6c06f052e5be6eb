/*
 * Draws a bag icon over the video whose label slides out as `expanded` goes from 0 to 1. A press
 * leads to the product itself when there is one, or to a modal with the whole list when there are
 * several. The number of products therefore settles the label, its width and the target of the
 * press together.
 */
import {StyleSheet, Text, View} from 'react-native';
import Animated, {type SharedValue, useAnimatedStyle} from 'react-native-reanimated';
import type {PostProduct} from '@/api/posts';
import {FontIcon} from '@/components/elements/FontIcon';
import {Touchable} from '@/components/elements/Touchable';
import {usePressDebounce} from '@/components/hooks/usePressDebounce';
import type {CardTraits} from '@/components/PostCards/types';
import {useOpenProduct} from '@/components/products/useOpenProduct';
import {pushModal} from '@/navigation';
import {Screens} from '@/navigation/Screens';
import {Colors, Typography} from '@/theme';
import {Dimens} from '@/utils/scaling';
import {overVideo} from './overVideo';

type ProductChipProps = {
  products: readonly PostProduct[];
  /** From 0, the icon alone, to 1 with the label. */
  expanded: SharedValue<number>;
  listName: string;
  postId: number;
  analyticsTraits: CardTraits;
  onPressItem: (action: string) => void;
};

/** Leads to the products of a video. */
export function ProductChip({products, expanded, onPressItem, ...place}: ProductChipProps) {
  // With an empty list `first` is undefined; the label is then empty and a press does nothing.
  const [first, ...others] = products;
  const hasSeveral = others.length > 0;
  const label = hasSeveral ? 'Xem sản phẩm' : (first?.name ?? '');
  const open = useOpenProduct({...place, onPressItem: () => onPressItem('Press product item')});
  // A single product opens at index 0 of the list. For several, the modal gets its own copy of the
  // traits, and a rejected push is swallowed, so that it does not surface as an unhandled
  // rejection.
  const press = usePressDebounce(() => {
    if (!hasSeveral) return first && open(first, 0);
    const analyticsTraits = {...place.analyticsTraits};
    pushModal(Screens.VideoProductsModal, {products, analyticsTraits}, overVideo).catch(() => {});
  });

  // The fixed width belongs to the fixed label, the other one to a product name of unknown length.
  // At a width of 390 the name gets 338; with the left offset of 12, the paddings of 6 and the
  // icon of 16 the chip ends at 378, 12 short of the edge.
  const fullWidth = hasSeveral ? 95 : Dimens.width - 52;
  // Only the clip changes its width. The view inside keeps the full one, so the label is uncovered
  // and not cut anew at each step.
  const clip = useAnimatedStyle(() => ({width: expanded.value * fullWidth}), [fullWidth]);
  return (
    <Touchable aria-label={label} hitSlop={8} onPress={() => press()} style={styles.chip}>
      <FontIcon name="ic-bag" size={16} color={Colors.white500} />
      <Animated.View style={[styles.clip, clip]}>
        <View style={{width: fullWidth}}>
          <Text numberOfLines={1} style={styles.label}>
            {label}
          </Text>
        </View>
      </Animated.View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  chip: {
    position: 'absolute',
    top: 12,
    left: 12,
    height: 28,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 6,
    borderRadius: 14,
    backgroundColor: '#000000CC',
  },
  clip: {overflow: 'hidden'},
  label: {...Typography['12m'], paddingHorizontal: 6, color: Colors.white500},
});
