/*
 * Lays out the products of a video post in a dark band, and renders nothing when there are none. A
 * single product gets a card fitted to the band, while several go into a list that scrolls
 * sideways.
 */
import {memo} from 'react';
import {FlatList, StyleSheet, View} from 'react-native';
import type {ListTraits} from '@/analytics';
import type {PostProduct, PostRecord} from '@/api/posts';
import {Dimens} from '@/utils/scaling';
import {ListProductItem} from './ListProductItem';

/**
 * Everything but `data` is handed on unchanged to the cards.
 */
type ListProductVideoSceneProps = {
  data: readonly PostProduct[];
  postId: number;
  post: PostRecord;
  analyticsTraits: ListTraits;
};

/** The products of a video post, side by side under its text. */
export const ListProductVideoScene = memo(function ListProductVideoScene({
  data,
  ...place
}: ListProductVideoSceneProps) {
  // Tells none, one and several apart; the list below still gets the whole of `data`.
  const [first, ...others] = data;
  if (!first) return null;
  return (
    <View style={styles.band}>
      {others.length === 0 ? (
        <ListProductItem {...place} data={first} index={0} style={styles.single} />
      ) : (
        <FlatList
          horizontal
          data={data}
          keyExtractor={({id}) => String(id)}
          renderItem={({item, index}) => (
            <ListProductItem {...place} data={item} index={index} style={styles.item} />
          )}
          decelerationRate="fast"
          contentContainerStyle={styles.list}
        />
      )}
    </View>
  );
});

/**
 * At a width of 390 a single card is 366 wide, 12 free on both sides. Cards in the list keep their
 * own 289, so the next one begins at 317 and shows that there is more.
 */
const styles = StyleSheet.create({
  band: {width: Dimens.width, paddingVertical: 10, backgroundColor: 'rgba(0, 0, 0, 0.8)'},
  single: {width: Dimens.width - 24, alignSelf: 'center'},
  list: {paddingLeft: 16},
  item: {marginRight: 12},
});
