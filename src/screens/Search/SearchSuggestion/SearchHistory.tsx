// The latest searches, so that one tap searches again.
import {type Ref, useEffect, useImperativeHandle, useState} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import {FontIcon} from '@/components/elements/FontIcon';
import {TapArea} from '@/components/elements/TapArea';
import {Colors, Typography} from '@/theme';
import {SearchSuggestHeader} from '../SearchSuggestHeader';
import {addToHistory, readHistory, type SearchHistoryEntry} from './storedHistory';

const FIRST_ROWS = 3;
/**
 * With 20 entries the list shows 3 rows, then 13, then 20: the last step is capped at the number
 * of entries, and the button goes.
 */
const FURTHER_ROWS = 10;

/**
 * The type promises no result, although the method waits for the store inside, so a caller goes on
 * without knowing when the row appears.
 */
export type SearchHistoryHandle = {addToSearchHistory: (name: string) => void};

type SearchHistoryProps = {ref?: Ref<SearchHistoryHandle>; onPressItem: (text: string) => void};

export function SearchHistory({ref, onPressItem}: SearchHistoryProps) {
  // Undefined means that the stored history hasn't been read yet, which differs from an empty
  // history only for the effect below; neither draws anything.
  const [entries, setEntries] = useState<SearchHistoryEntry[]>();
  const [rows, setRows] = useState(FIRST_ROWS);
  useEffect(() => {
    // If a search is added before this read ends, `entries` is already set and is kept, because
    // the stored list read here may lack the new text.
    readHistory().then(stored => setEntries(newer => newer ?? stored));
  }, []);
  // The handle is set up before the early return, so the parent can add the first search while
  // nothing is drawn yet.
  useImperativeHandle(ref, () => ({
    async addToSearchHistory(name) {
      // The whole list is replaced by the one that addToHistory resolves with. A repeated text
      // thus moves to the top instead of standing twice, which would also give two rows the same
      // key.
      setEntries(await addToHistory(name));
      // The new row pushes no older one out.
      setRows(count => count + 1);
    },
  }));

  if (!entries?.length) return null;
  return (
    <View>
      <SearchSuggestHeader text="LỊCH SỬ TÌM KIẾM" />
      {entries.slice(0, rows).map(({name}) => (
        <SearchHistoryItem key={name} text={name} onPressItem={onPressItem} />
      ))}
      {rows < entries.length && (
        <TapArea
          onPress={() => setRows(Math.min(rows + FURTHER_ROWS, entries.length))}
          style={[styles.row, styles.footer]}
        >
          <FontIcon name="ic-dropdown" size={16} color={Colors.ink400} />
          <Text style={styles.more}>Hiển thị nhiều hơn</Text>
        </TapArea>
      )}
    </View>
  );
}

type SearchHistoryItemProps = {text: string; onPressItem: (text: string) => void};

/**
 * The row hands its full text to the listener, even where the single line cuts it off on screen.
 */
const SearchHistoryItem = ({text, onPressItem}: SearchHistoryItemProps) => (
  <TapArea onPress={() => onPressItem(text)} style={styles.row}>
    <FontIcon name="ic-search" size={20} color={Colors.ink400} />
    <Text numberOfLines={1} style={styles.text}>
      {text}
    </Text>
  </TapArea>
);

const styles = StyleSheet.create({
  row: {minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 16},
  text: {...Typography['16r'], flex: 1, color: Colors.ink900},
  footer: {justifyContent: 'center', gap: 6},
  more: {...Typography['14r'], color: Colors.ink400},
});
