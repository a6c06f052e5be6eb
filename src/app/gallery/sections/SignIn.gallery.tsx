/*
 * Shows the sign-in footer with a handler for each of its three accounts, and the avatar picker,
 * with presses that do nothing.
 */
import {LogInFooter} from '@/screens/Auth/components';
import {AvatarPicker} from '@/screens/Auth/components/AvatarPicker';
import type {Section} from '../section';

const nothing = () => {};

export const SignIn: Section = {
  'LogInFooter, all accounts': () => (
    <LogInFooter onPressApple={nothing} onPressFacebook={nothing} onPressGmail={nothing} />
  ),
  AvatarPicker: () => <AvatarPicker />,
};
