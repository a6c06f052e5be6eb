/*
 * Draws the products of a post in one of three ways, by their number: nothing, a single card, or a
 * horizontal list that snaps from card to card. Both visible forms use the same `draw`, so a card
 * reports presses and traits alike in either. `TrackProductList` comes into play only from two
 * products on.
 */
import {memo} from 'react';
import {StyleSheet, View} from 'react-native';
import type {ProductRecord} from '@/api/shop/records';
import {snapping} from '@/components/lists/snapping';
import {TrackProductList} from '@/components/lists/tracked';
import {PostProductItem} from '@/components/products/PostProductItem';
import {Constants} from '@/theme';
import type {CardTraits} from './types';

const GAP = 12;
/**
 * After the left padding of 16, a card and the gap of 12, 20 of the window's width remain, where
 * the next card peeks in. In a window of 390 a card is 342 wide and the list snaps every 354.
 */
const WIDTH = Constants.windowWidth - 48;

type ListProductProps = {
  data?: readonly ProductRecord[] | null;
  postId?: number;
  listName: string;
  analyticsTraits?: CardTraits;
  /** Takes the name of what the user did, for the events of the post. */
  onPressItem?: (action: string) => void;
};

/**
 * Kept outside the component, so that each render hands the list the same objects.
 */
const waitForInteraction = {waitForInteraction: true};
const scrollView = {style: snapping.list('x', 16)};
const Gap = () => <View style={styles.gap} />;

/** The products that a post links: a card, or a row of them, one swipe apart. */
export const ListProduct = memo(function ListProduct({
  data,
  postId,
  listName,
  analyticsTraits,
  onPressItem,
}: ListProductProps) {
  // The parent hears a fixed action name, not which product was pressed.
  const draw = (product: ProductRecord, index: number) => (
    <PostProductItem
      product={product}
      index={index}
      listName={listName}
      postId={postId}
      analyticsTraits={analyticsTraits}
      onPressItem={() => onPressItem?.('Press product item')}
    />
  );
  // A null `data` counts as an empty list. The split only serves to tell the cases apart; the list
  // below gets `data` itself.
  const [first, ...others] = data ?? [];
  if (!first) return null;
  if (others.length === 0) return <View style={styles.single}>{draw(first, 0)}</View>;
  return (
    <View style={styles.row}>
      <TrackProductList
        horizontal
        listName={listName}
        traits={analyticsTraits}
        viewAbilityConfig={waitForInteraction}
        data={data}
        keyExtractor={product => String(product.id)}
        renderItem={({item, index}) => (
          <View style={[styles.item, snapping.item('start', {oneAtATime: true})]}>
            {draw(item, index)}
          </View>
        )}
        ItemSeparatorComponent={Gap}
        drawDistance={WIDTH}
        keyboardShouldPersistTaps="handled"
        showsHorizontalScrollIndicator={false}
        snapToInterval={WIDTH + GAP}
        disableIntervalMomentum
        decelerationRate="fast"
        overrideProps={scrollView}
        contentContainerStyle={styles.content}
      />
    </View>
  );
});

const styles = StyleSheet.create({
  single: {paddingHorizontal: 16, paddingVertical: 12},
  row: {paddingVertical: 12},
  content: {paddingHorizontal: 16},
  item: {width: WIDTH},
  gap: {width: GAP},
});
