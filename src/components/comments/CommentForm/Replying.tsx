import {StyleSheet, Text, View} from 'react-native';
import {Button} from '@/components/elements/Button';
import {Colors, Typography} from '@/theme';

type ReplyingProps = {user: {name: string}; clearComment: () => void};

/** Tells whom the user answers. */
export const Replying = ({user, clearComment}: ReplyingProps) => (
  <View style={styles.row}>
    <Text numberOfLines={1} style={styles.text}>
      {'Đang trả lời '}
      <Text style={styles.name}>{user.name}</Text>
    </Text>
    <Button
      icon="ic-close"
      iconSize={12}
      aria-label="Thôi trả lời"
      hitSlop={{top: 12, right: 16, bottom: 12, left: 16}}
      onPress={clearComment}
    />
  </View>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 16,
    paddingTop: 8,
  },
  text: {...Typography['12r'], flexShrink: 1, marginRight: 16, color: Colors.ink900},
  name: Typography['12b'],
});
