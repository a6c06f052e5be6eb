import {StyleSheet, Text} from 'react-native';
import {Touchable} from '@/components/elements/Touchable';
import {usePressDebounce} from '@/components/hooks/usePressDebounce';
import {Colors, Typography} from '@/theme';

/** So many stand under their comment. */
export const SHOWN_REPLIES = 2;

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
