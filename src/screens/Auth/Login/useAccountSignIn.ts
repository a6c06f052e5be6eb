import {useEffect, useRef, useState} from 'react';
import {Keyboard} from 'react-native';
import {pushModal} from '@/navigation';
import {Screens} from '@/navigation/Screens';
import {logEvent} from '@/platform/analytics';
import type {LoginResult} from '@/store/app';
import {GoogleWithAlerts} from '@/store/app/Google';
import {type Outcomes, signInWithApple, signInWithFacebook, signInWithGoogle} from './accounts';

/** How long the confirmation stays. */
const CONFIRMATION_TIME = 1000;

/** The handlers of the account buttons. The screen leads on a moment after a success. */
export function useAccountSignIn(leadOn: (result: LoginResult) => void) {
  const [google] = useState(() => new GoogleWithAlerts());
  const [isSignedIn, setSignedIn] = useState(false);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  const outcomes: Outcomes = {
    onSuccess(result) {
      setSignedIn(true);
      timer.current = setTimeout(leadOn, CONFIRMATION_TIME, result);
    },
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
    isSignedIn,
    onPressApple: withoutKeyboard(() => signInWithApple(outcomes)),
    onPressFacebook: withoutKeyboard(() => signInWithFacebook(outcomes)),
    onPressGmail: withoutKeyboard(() => signInWithGoogle(google, outcomes)),
  };
}
