/*
 * Shows one link as a card across the screen and several as a row that scrolls sideways. A press
 * on any card reports the same fixed action, without saying which link it was.
 */
import {memo} from 'react';
import {FlatList, StyleSheet, useWindowDimensions, View} from 'react-native';
import {ProductLink} from './ProductLink';

type ListProductLinkProps = {
  links: readonly string[];
  /** Takes the name of what the user did, for the events of the post. */
  onPressItem: (action: string) => void;
};

/** The web pages that a post recommends. */
export const ListProductLink = memo(function ListProductLink({
  links,
  onPressItem,
}: ListProductLinkProps) {
  // On a screen 375 wide a single card gets 351, which leaves its margin of 12 on both sides. In a
  // row a card gets 300; with 12 before and 12 after it, 51 of the next card peeks in.
  const {width} = useWindowDimensions();
  const press = () => onPressItem('Press product link');
  const [first = '', ...others] = links;
  if (others.length === 0) {
    return (
      <ProductLink link={first} widthItem={width - 24} onPressItem={press} style={styles.single} />
    );
  }
  return (
    <FlatList
      data={links}
      renderItem={({item}) => (
        <ProductLink link={item} widthItem={width - 75} onPressItem={press} />
      )}
      keyExtractor={(link, index) => `${index} ${link}`}
      initialNumToRender={10}
      maxToRenderPerBatch={10}
      updateCellsBatchingPeriod={20}
      horizontal
      bounces={false}
      keyboardShouldPersistTaps="handled"
      showsHorizontalScrollIndicator={false}
      ItemSeparatorComponent={Gap}
      contentContainerStyle={styles.row}
    />
  );
});

/**
 * Defined outside the component so that its identity stays the same and the separators aren't
 * mounted anew at each draw.
 */
const Gap = () => <View style={styles.gap} />;

const styles = StyleSheet.create({
  single: {margin: 12},
  row: {paddingTop: 12, paddingBottom: 12, paddingLeft: 12},
  gap: {width: 12},
});
