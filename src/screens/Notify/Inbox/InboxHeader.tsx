/*
 * Renders a bar that takes no typing: the whole of it is one tap target, which logs an analytics
 * event and then opens the `ListUserChat` screen.
 */
import {StyleSheet, Text} from 'react-native';
import {FontIcon} from '@/components/elements/FontIcon';
import {TapArea} from '@/components/elements/TapArea';
import {openBare} from '@/navigation/routing/open';
import {Screens} from '@/navigation/Screens';
import {logEvent} from '@/platform/analytics';
import {Colors, Typography} from '@/theme';

function openContacts() {
  logEvent('create_chat_button_click');
  openBare(Screens.ListUserChat);
}

/** Looks like a search field, and leads to the people with whom a chat can begin. */
export const InboxHeader = () => (
  <TapArea aria-label="Tìm kiếm" onPress={openContacts} style={styles.bar}>
    <FontIcon name="ic-search" color={Colors.ink400} />
    <Text style={styles.text}>Tìm kiếm</Text>
  </TapArea>
);

/**
 * The radius of 20 is half the height of 40, which makes the ends fully round, so the two must
 * change together.
 */
const styles = StyleSheet.create({
  bar: {
    height: 40,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    marginHorizontal: 16,
    marginVertical: 8,
    paddingHorizontal: 12,
    borderRadius: 20,
    backgroundColor: Colors.ink50,
  },
  text: {...Typography['16r'], color: Colors.ink400},
});
