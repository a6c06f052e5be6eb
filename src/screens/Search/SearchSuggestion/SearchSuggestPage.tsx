// The latest searches as chips that can be removed one by one. No screen shows it at present.
import {Keyboard, StyleSheet, Text, View} from 'react-native';
import {Button} from '@/components/elements/Button';
import {TapArea} from '@/components/elements/TapArea';
import {Colors, Typography} from '@/theme';
import type {SearchHistoryEntry} from './storedHistory';

/**
 * Both listeners get the text and no index or id, so the text alone identifies an entry.
 */
type Presses = {onPressItem: (text: string) => void; onPressDelete: (text: string) => void};

/**
 * The page keeps no copy of the history: a removed chip goes only when the parent passes a list
 * without it. Names also serve as keys, so they must differ from each other.
 */
export function SearchSuggestPage({
  searchHistoryData,
  ...presses
}: Presses & {searchHistoryData: SearchHistoryEntry[]}) {
  if (searchHistoryData.length === 0) return null;
  return (
    <View style={styles.page}>
      <Text role="heading" style={styles.heading}>
        Tìm kiếm gần đây
      </Text>
      <View style={styles.chips}>
        {searchHistoryData.map(({name}) => (
          <SearchSuggestItem key={name} text={name} {...presses} />
        ))}
      </View>
    </View>
  );
}

/**
 * The label and the cross are neighbours in the chip and not nested, so a press on the cross
 * doesn't count as one on the text as well.
 */
function SearchSuggestItem({text, onPressItem, onPressDelete}: Presses & {text: string}) {
  // Builds a press handler for either listener: it hides the keyboard first, then passes the
  // chip's text in place of the press event.
  const tell = (listener: (text: string) => void) => () => {
    Keyboard.dismiss();
    listener(text);
  };
  return (
    <View style={styles.chip}>
      <TapArea onPress={tell(onPressItem)} style={styles.label}>
        <Text numberOfLines={1} style={styles.text}>
          {text}
        </Text>
      </TapArea>
      <Button
        icon="ic-close"
        iconSize={16}
        aria-label={`Xoá ${text}`}
        onPress={tell(onPressDelete)}
      />
    </View>
  );
}

/**
 * A chip is at most as wide as its row, and only the label may shrink, so a long text is cut off
 * while the cross stays in view.
 */
const styles = StyleSheet.create({
  page: {padding: 16, gap: 12},
  heading: {...Typography['14m'], color: Colors.ink900},
  chips: {flexDirection: 'row', flexWrap: 'wrap', gap: 8},
  chip: {
    maxWidth: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    paddingRight: 10,
    borderRadius: 16,
    backgroundColor: Colors.ink50,
  },
  label: {flexShrink: 1, paddingVertical: 6, paddingHorizontal: 12},
  text: {...Typography['14r'], color: Colors.ink900},
});
