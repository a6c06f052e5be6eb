/*
 * Draws one person as a row with avatar and name, and hands a tap to its parent.
 */
import {StyleSheet, Text, View} from 'react-native';
import {TapArea} from '@/components/elements/TapArea';
import {Avatar} from '@/components/images/Avatar';
import {Colors, Typography} from '@/theme';

type ItemListUserChatProps = {
  id: number;
  name: string;
  image: string;
  /**
   * Gets the row's own values back, so that a parent can share one handler among its rows.
   */
  onPress: (id: number, name: string, image: string) => void;
};

/** Somebody with whom a chat can begin. */
export const ItemListUserChat = ({id, name, image, onPress}: ItemListUserChatProps) => (
  <TapArea aria-label={name} onPress={() => onPress(id, name, image)} style={styles.row}>
    <Avatar size={36} owner={id} source={{uri: image}} />
    <View style={styles.line}>
      <Text numberOfLines={1} style={styles.name}>
        {name}
      </Text>
    </View>
  </TapArea>
);

/**
 * The border belongs to `line`, not `row`, so the divider starts beside the avatar and runs to the
 * right edge. `alignSelf: 'stretch'` gives `line` the full height of 60, which keeps the divider
 * at the bottom.
 */
const styles = StyleSheet.create({
  row: {height: 60, flexDirection: 'row', alignItems: 'center', gap: 12, paddingLeft: 16},
  line: {
    flex: 1,
    alignSelf: 'stretch',
    justifyContent: 'center',
    paddingRight: 16,
    borderBottomWidth: 1,
    borderBottomColor: Colors.ink50,
  },
  name: {...Typography['16r'], color: Colors.ink900},
});
