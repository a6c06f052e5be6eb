/*
 * Runs the account sign-ins for the login screen and keeps the result. A press puts the keyboard
 * away and starts one of them with the shared `outcomes`. A success is stored, which turns
 * `isSignedIn` on at once, and a second later the effect calls `leadOn`.
 */
import {useEffect, useState} from 'react';
import {Keyboard} from 'react-native';
import {useLatestCallback} from '@/components/hooks/useLatestCallback';
import {pushModal} from '@/navigation';
import {Screens} from '@/navigation/Screens';
import {logEvent} from '@/platform/analytics';
import type {LoginResult} from '@/store/app';
import {GoogleWithAlerts} from '@/store/app/Google';
import {useLeavingLogin} from '../useLeavingLogin';
import {type Outcomes, signInWithApple, signInWithFacebook, signInWithGoogle} from './accounts';

/** How long the confirmation stays. */
const CONFIRMATION_TIME = 1000;

/** The handlers of the account buttons. The screen leads on a moment after a success. */
export function useAccountSignIn(leadOn: (result: LoginResult) => void) {
  const [google] = useState(() => new GoogleWithAlerts());
  const [result, setResult] = useState<LoginResult>();
  // The caller passes a new `leadOn` at each render. The effect depends on this callback, so it
  // has to stay the same, or a render after the success would start another timer.
  const onConfirmed = useLatestCallback(leadOn);
  useEffect(() => {
    if (result) setTimeout(() => onConfirmed(result), CONFIRMATION_TIME);
  }, [result, onConfirmed]);

  const outcomes: Outcomes = {
    isAwaited: useLeavingLogin(),
    onSuccess: setResult,
    // A cancelled sign-in comes here as well. It has no message, so the log gets the code and the
    // popup the general text.
    onFailure(kind, message, code) {
      logEvent('sign_in_error', {method: kind, error_msg: message ?? code});
      pushModal(Screens.PopUpAlertLoginFail, {message: message ?? 'Đăng nhập thất bại'}).catch(
        () => {},
      );
    },
  };
  const withoutKeyboard = (signIn: () => void) => () => {
    Keyboard.dismiss();
    signIn();
  };
  return {
    isSignedIn: result !== undefined,
    onPressApple: withoutKeyboard(() => signInWithApple(outcomes)),
    onPressFacebook: withoutKeyboard(() => signInWithFacebook(outcomes)),
    onPressGmail: withoutKeyboard(() => signInWithGoogle(google, outcomes)),
  };
}
