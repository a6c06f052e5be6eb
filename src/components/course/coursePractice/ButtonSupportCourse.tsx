/*
 * Pins a round button to the bottom right of its container; a press opens a chat about the given
 * course with one fixed receiver. The opening is handed to requireLogin as a callback, so that
 * guard decides when it runs.
 */
import {StyleSheet, Text} from 'react-native';
import type {Id} from '@/api/records';
import {FontIcon} from '@/components/elements/FontIcon';
import {TapArea} from '@/components/elements/TapArea';
import {CUSTOMER_SUPPORT_ACCOUNT} from '@/config/constants/support';
import {requireLogin} from '@/navigation/guards';
import {openBare} from '@/navigation/routing/open';
import {Screens} from '@/navigation/Screens';
import {Colors, Typography} from '@/theme';

/** A floating button that opens the chat with the customer care of the courses. */
export function ButtonSupportCourse({courseId}: {courseId: Id}) {
  const {id, name} = CUSTOMER_SUPPORT_ACCOUNT.courseCustomerService;
  // The receiver's name doubles as the chat's title.
  const chat = {receivers: [{id, name}], title: name, courseId};
  return (
    <TapArea onPress={() => requireLogin(() => openBare(Screens.Chat, chat))} style={styles.button}>
      <FontIcon name="ic-chat" size={20} color={Colors.white500} />
      <Text style={styles.label}>Hỗ trợ</Text>
    </TapArea>
  );
}

/**
 * A radius of 28 is half of 56, which makes the button a circle. Its absolute position takes no
 * room in the layout, so it lies over its siblings.
 */
const styles = StyleSheet.create({
  button: {
    position: 'absolute',
    right: 24,
    bottom: 16,
    width: 56,
    height: 56,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 28,
    backgroundColor: '#FF6699',
    boxShadow: '0 2px 4px rgba(0, 0, 0, 0.25)',
  },
  label: {...Typography['10b'], fontSize: 11, color: Colors.white500},
});
