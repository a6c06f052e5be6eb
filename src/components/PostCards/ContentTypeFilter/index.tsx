/*
 * Draws a title over a row of tab chips and passes the id of a pressed chip to the parent. The
 * selection isn't kept here: a press only calls back, and the row looks different once the parent
 * hands down the new id. An id that no chip has leaves the whole row plain.
 */
import {StyleSheet, Text, View} from 'react-native';
import {Touchable} from '@/components/elements/Touchable';
import {ItemSeparator} from '@/components/feed/ItemSeparator';
import {CREATE_POST_CONTENT_TYPES} from '@/config/constants/content';
import {Colors, Typography} from '@/theme';

const TITLE = 'Loại nội dung:';
/**
 * Built once, when the module loads. At most three entries of the shared list follow the chip with
 * id 0, so a fourth entry there doesn't show here.
 */
const CHIPS = [{id: 0, name: 'Tất cả'}, ...CREATE_POST_CONTENT_TYPES.slice(0, 3)];

type ContentTypeFilterProps = {
  /** A code of CONTENT_TYPES, or 0 for posts of every kind. */
  selectedContentType: number;
  /** Also called for the chip that is selected already. */
  onSelectFilter: (contentType: number) => void;
};

/** The chips that narrow a list of posts to one kind. */
export const ContentTypeFilter = ({
  selectedContentType,
  onSelectFilter,
}: ContentTypeFilterProps) => (
  <View style={styles.block}>
    <Text style={styles.title}>{TITLE}</Text>
    <View role="tablist" aria-label={TITLE} style={styles.row}>
      {CHIPS.map(({id, name}) => {
        const isSelected = id === selectedContentType;
        return (
          <Touchable
            key={id}
            role="tab"
            aria-selected={isSelected}
            onPress={() => onSelectFilter(id)}
            style={[styles.chip, isSelected && styles.selectedChip]}
          >
            <Text numberOfLines={1} style={[styles.name, isSelected && styles.selectedName]}>
              {name}
            </Text>
          </Touchable>
        );
      })}
    </View>
    <ItemSeparator />
  </View>
);

/**
 * `flex: 1` gives the chips equal widths whatever their names, and a name too long for its share
 * is cut to one line.
 */
const styles = StyleSheet.create({
  block: {backgroundColor: Colors.white500},
  title: {...Typography['16m'], color: Colors.ink900, paddingHorizontal: 16, paddingTop: 12},
  row: {flexDirection: 'row', paddingHorizontal: 16, paddingVertical: 10},
  chip: {flex: 1, height: 40, borderRadius: 20, alignItems: 'center', justifyContent: 'center'},
  selectedChip: {backgroundColor: Colors.primaryB50},
  name: {...Typography['14r'], color: Colors.ink900},
  selectedName: {...Typography['14m'], color: Colors.primaryA500},
});
