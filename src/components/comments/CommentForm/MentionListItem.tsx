import {StyleSheet, Text} from 'react-native';
import {Touchable} from '@/components/elements/Touchable';
import {usePressDebounce} from '@/components/hooks/usePressDebounce';
import {Avatar} from '@/components/images';
import {Colors, Typography} from '@/theme';

/** Somebody whom the user follows. */
export type SuggestedUser = {id: number | string; name?: string | null; image?: string | null};

type MentionListItemProps = {
  item: SuggestedUser;
  onSuggestionTap: (user: SuggestedUser & {obj: 'user'}) => void;
};

export function MentionListItem({item, onSuggestionTap}: MentionListItemProps) {
  const choose = usePressDebounce(() => onSuggestionTap({...item, obj: 'user'}));
  return (
    <Touchable onPress={() => choose()} style={styles.row}>
      <Avatar key={item.id} size={24} source={{uri: item.image ?? ''}} />
      <Text numberOfLines={1} allowFontScaling={false} style={styles.name}>
        {item.name}
      </Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: {
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 16,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: Colors.ink100,
  },
  name: {...Typography['14r'], flexShrink: 1, marginLeft: 12, color: Colors.ink900},
});
