// The rows of the two panes of the category menu.
import {StyleSheet, Text, View} from 'react-native';
import {listOf} from '@/api/records';
import type {Category} from '@/api/shop/catalogueRecords';
import {Touchable} from '@/components/elements/Touchable';
import {Colors, Typography, theme} from '@/theme';
import {scale} from '@/utils/scaling';
import {openCategory} from '../openTargets';
import {CategoryTile} from '../widgets/CategoryTile';

/**
 * Shared by the dot and the title of a second-level heading, so that the two match.
 */
const GREY = '#A5ADBB';

type TabItemCateOneProps = {data: Category; isSelected: boolean; onPress: () => void};

/**
 * The tab keeps no choice of its own: isSelected comes from the parent and sets both the state
 * told to screen readers and the look. Conditional styles stand last in their arrays because later
 * entries win.
 */
export const TabItemCateOne = ({data, isSelected, onPress}: TabItemCateOneProps) => (
  <Touchable
    role="tab"
    aria-selected={isSelected}
    onPress={onPress}
    style={[styles.tab, isSelected && styles.selected]}
  >
    <Text style={[styles.name, isSelected && styles.selectedName]}>{data.name}</Text>
  </Touchable>
);

/** A category of the second level. Each of those below it opens its page. */
export const TabItemCateTwo = ({data}: {data: Category}) => (
  <View>
    <View style={styles.heading}>
      <View style={styles.dot} />
      <Text role="heading" style={styles.title}>
        {data.name}
      </Text>
    </View>
    <View style={styles.grid}>
      {listOf(data.children).map(child => (
        <CategoryTile
          key={child.id}
          entry={child}
          side={scale(60)}
          onPress={() => openCategory(child)}
          style={styles.cell}
        />
      ))}
    </View>
  </View>
);

/**
 * Three cells make 99.99% of the row, so they fit before the grid wraps; at 33.34% the third would
 * drop to the next line. The chosen tab has the same background as the panes behind it and is
 * rounded only on the left, so it seems to run into the right pane.
 */
const styles = StyleSheet.create({
  tab: {
    paddingVertical: 16,
    paddingHorizontal: 8,
    borderTopLeftRadius: 8,
    borderBottomLeftRadius: 8,
  },
  selected: {backgroundColor: theme.BACKGROUND_COLOR_CLEAR},
  name: {...Typography['14r'], color: theme.PRIMARY_TEXT_COLOR},
  selectedName: {...Typography['14m'], color: Colors.brandA},
  heading: {flexDirection: 'row', alignItems: 'center', gap: 8, paddingLeft: 8},
  dot: {width: 8, height: 8, borderRadius: 4, backgroundColor: GREY},
  title: {...Typography['14m'], flex: 1, color: GREY},
  grid: {flexDirection: 'row', flexWrap: 'wrap'},
  cell: {width: '33.33%', paddingTop: 8},
});
