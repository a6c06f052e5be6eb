import {StyleSheet, Text} from 'react-native';
import type {CommentRecord} from '@/api/posts';
import {Touchable} from '@/components/elements/Touchable';
import {usePressDebounce} from '@/components/hooks/usePressDebounce';
import {Colors, Typography} from '@/theme';
import {countReplies} from './edits';

/** So many stand under their comment. */
const SHOWN_REPLIES = 2;

/** The replies that stand under their comment. The others stand only on its own screen. */
export function firstReplies(comment: CommentRecord) {
  const count = countReplies(comment);
  const shown = (comment.replies ?? []).slice(0, SHOWN_REPLIES);
  return {shown, hiddenCount: count - shown.length, hasRoom: count < SHOWN_REPLIES};
}

/** Leads to the replies that stand only on the screen of their comment. */
export function MoreReplies({count, onPress}: {count: number; onPress: () => void}) {
  const press = usePressDebounce(onPress);
  return (
    <Touchable onPress={() => press()} style={styles.row}>
      <Text style={styles.text}>{`Xem thêm ${count} bình luận`}</Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: {minHeight: 40, alignItems: 'center', justifyContent: 'center'},
  text: {...Typography['12m'], color: Colors.primaryA500},
});
