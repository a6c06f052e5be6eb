// The topics of the found posts as tiles, of which several can be chosen.
import {useState} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import type {FilterTopic} from '@/api/search/records';
import {FontIcon} from '@/components/elements/FontIcon';
import {TapArea} from '@/components/elements/TapArea';
import {Thumbnail} from '@/components/images/Thumbnail';
import {Colors, Typography} from '@/theme';
import {scale} from '@/utils/scaling';
import {SearchSuggestHeader} from '../../SearchSuggestHeader';
import {labels, SELECTED_BORDER} from './look';

/**
 * At four tiles to a row (each takes 25% of the width), these are the two rows that show before
 * "Xem thêm" is pressed.
 */
const FIRST_TILES = 8;

/**
 * The parent hands in the topics and hears of each change, but the choice itself isn't a prop: a
 * parent that resets its own filters doesn't clear the tiles.
 */
type SearchTopicFilterProps = {
  data: FilterTopic[];
  /** The topic that was chosen last stands first. */
  onPressFilterItem: (topicIds: number[]) => void;
};

export function SearchTopicFilter({data, onPressFilterItem}: SearchTopicFilterProps) {
  const [chosen, setChosen] = useState<number[]>([]);
  const [showsAll, setShowsAll] = useState(false);
  // The hooks stand above this return because React needs them in the same order on each render,
  // also when topics arrive after an empty start.
  if (data.length === 0) return null;

  function toggle(id: number) {
    // With [3, 7] chosen, a press on 5 gives [5, 3, 7], and a press on 7 gives [3]. The ids are
    // always a new array, so React sees the change.
    const ids = chosen.includes(id) ? chosen.filter(other => other !== id) : [id, ...chosen];
    setChosen(ids);
    // The parent gets `ids` and not `chosen`, which keeps its old value until the next render.
    onPressFilterItem(ids);
  }

  // With 8 topics or fewer the slice is as long as `data`, so the button below is left out.
  // `showsAll` never turns false again, so a tile that was chosen further down can't be hidden.
  const shown = showsAll ? data : data.slice(0, FIRST_TILES);
  return (
    <View>
      <SearchSuggestHeader text="Chủ đề" />
      <View style={styles.tiles}>
        {shown.map(topic => (
          <SearchTopicFilterItem
            key={topic.id}
            data={topic}
            selected={chosen.includes(topic.id)}
            onPressItem={() => toggle(topic.id)}
          />
        ))}
      </View>
      {shown.length < data.length && (
        <TapArea onPress={() => setShowsAll(true)} style={styles.more}>
          <Text style={styles.moreText}>Xem thêm</Text>
          <FontIcon name="ic-chevron-down" size={16} />
        </TapArea>
      )}
    </View>
  );
}

type TileProps = {data: FilterTopic; selected: boolean; onPressItem: () => void};

/**
 * The tile keeps no state and draws what `selected` says. In the picture's style list
 * `styles.selected` comes last, so its border colour wins over the grey one.
 */
const SearchTopicFilterItem = ({data, selected, onPressItem}: TileProps) => (
  <TapArea role="checkbox" aria-checked={selected} onPress={onPressItem} style={styles.tile}>
    <Thumbnail
      uri={data.images?.bigger}
      size={scale(42)}
      style={[styles.picture, selected && styles.selected]}
    />
    <Text numberOfLines={2} style={selected ? labels.selected : labels.plain}>
      {data.name}
    </Text>
  </TapArea>
);

const styles = StyleSheet.create({
  tiles: {flexDirection: 'row', flexWrap: 'wrap', rowGap: 12},
  tile: {width: '25%', alignItems: 'center', gap: 6, paddingHorizontal: 6},
  picture: {borderRadius: scale(10), borderColor: '#F4F5F7'},
  selected: {borderColor: SELECTED_BORDER},
  more: {
    height: 48,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    marginTop: 12,
    marginHorizontal: 16,
    borderWidth: 1,
    borderColor: Colors.ink100,
    borderRadius: 8,
  },
  moreText: {...Typography['14m'], color: Colors.ink900},
});
