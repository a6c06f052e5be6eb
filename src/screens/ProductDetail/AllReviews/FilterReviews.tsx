/*
 * Shows a row of chips for narrowing down reviews, with one chosen at a time. The choice is kept
 * by the parent: a press hands over the chip's key, and the chip whose key equals selectedFilter
 * is drawn and announced as the chosen one.
 */
import {StyleSheet, Text, View} from 'react-native';
import {PressableScale} from '@/components/elements/PressableScale';
import {Colors, Typography} from '@/theme';

type FilterReviewsProps = {selectedFilter: string; onSelectFilter: (key: string) => void};

/**
 * The keys must differ from each other, as they tell the chips apart for React and decide which
 * one is chosen. The inner list runs from 5 down to 1 and gives star|5 to star|1, in the order in
 * which the chips stand.
 */
const FILTERS = [
  {name: 'Tất cả', key: ''},
  ...[5, 4, 3, 2, 1].map(star => ({name: `${star} sao`, key: `star|${star}`})),
  {name: 'Mới nhất', key: 'newest|1'},
  {name: 'Có hình ảnh', key: 'haveImage|1'},
];

export const FilterReviews = ({selectedFilter, onSelectFilter}: FilterReviewsProps) => (
  <View role="radiogroup" aria-label="Lọc đánh giá" style={styles.row}>
    {FILTERS.map(({name, key}) => (
      <PressableScale
        key={key}
        role="radio"
        accessibilityRole="radio"
        aria-checked={key === selectedFilter}
        onPress={() => onSelectFilter(key)}
        style={[styles.chip, key === selectedFilter && styles.selected]}
      >
        <Text style={styles.name}>{name}</Text>
      </PressableScale>
    ))}
  </View>
);

/**
 * Each chip has a border from the start, in the colour of its fill. Choosing one changes only that
 * colour, so the chips keep their size and the row doesn't shift.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: 8,
    marginBottom: 12,
    padding: 12,
    borderBottomWidth: 1,
    borderBottomColor: Colors.ink50,
  },
  chip: {
    paddingHorizontal: 14,
    paddingVertical: 6,
    borderWidth: 1,
    borderRadius: 18,
    borderColor: Colors.gray6,
    backgroundColor: Colors.gray6,
  },
  selected: {borderColor: '#016AE0'},
  name: {...Typography['14r'], color: Colors.ink900},
});
