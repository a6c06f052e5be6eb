import {useEffect, useEffectEvent, useState} from 'react';
import {Keyboard} from 'react-native';
import {pushModal} from '@/navigation';
import {Screens} from '@/navigation/Screens';
import {logEvent} from '@/platform/analytics';
import type {LoginResult} from '@/store/app';
import {GoogleWithAlerts} from '@/store/app/Google';
import {type Outcomes, signInWithApple, signInWithFacebook, signInWithGoogle} from './accounts';

/** How long the confirmation stays. */
const CONFIRMATION_TIME = 1000;

/**
 * The handlers of the account buttons. The screen leads on a moment after a success, unless the
 * person has left it by then.
 */
export function useAccountSignIn(leadOn: (result: LoginResult) => void) {
  const [google] = useState(() => new GoogleWithAlerts());
  const [result, setResult] = useState<LoginResult>();
  const onConfirmed = useEffectEvent(leadOn);
  useEffect(() => {
    if (!result) return;
    const timer = setTimeout(() => onConfirmed(result), CONFIRMATION_TIME);
    return () => clearTimeout(timer);
  }, [result]);

  const outcomes: Outcomes = {
    onSuccess: setResult,
    onFailure(kind, message) {
      logEvent('sign_in_error', {method: kind, error_msg: message});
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
