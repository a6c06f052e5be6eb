/*
 * Floats a round chat button over a corner of its parent and opens a chat with the configured
 * support account, by way of the login check.
 */
import {StyleSheet} from 'react-native';
import {Button} from '@/components/elements/Button';
import {CUSTOMER_SUPPORT_ACCOUNT} from '@/config/constants/support';
import {requireLogin} from '@/navigation';
import {openBare} from '@/navigation/routing/open';
import {Screens} from '@/navigation/Screens';
import {Colors, theme} from '@/theme';

/**
 * One name serves as label, receiver and chat title, so the three agree.
 */
const {id, name} = CUSTOMER_SUPPORT_ACCOUNT.ecommerceShop;

/**
 * The opening is passed as a callback, so `requireLogin` decides whether it runs.
 */
const openChat = () =>
  requireLogin(() => openBare(Screens.Chat, {receivers: [{id, name}], title: name}));

/** A floating button that opens the chat with the shop's support. */
export const ButtonSupportEcommerce = () => (
  <Button
    aria-label={`Nhắn tin cho ${name}`}
    icon="ic-chat"
    iconSize={32}
    iconColor={Colors.white500}
    onPress={openChat}
    style={styles.button}
  />
);

/**
 * A radius of 28 is half of 56, which makes a circle.
 */
const styles = StyleSheet.create({
  button: {
    position: 'absolute',
    right: 16,
    bottom: 16,
    width: 56,
    height: 56,
    borderRadius: 28,
    backgroundColor: theme.PRIMARY_COLOR,
    boxShadow: '0 2px 4px rgba(0, 0, 0, 0.25)',
  },
});
