// The dialogue with the service: a code for a number, the check of that code, and what follows.
import {useEffect, useState} from 'react';
import {useDispatch} from 'react-redux';
import {toldReason} from '@/api/envelope';
import {FIREBASE_LOG_EVENT} from '@/config/constants/analytics';
import {backToTabRoot, Navigation, pushSingleScreen, showToast} from '@/navigation';
import {useComponentDidAppear} from '@/navigation/hooks';
import {Screens} from '@/navigation/Screens';
import {logEvent} from '@/platform/analytics';
import {host} from '@/platform/navigation';
import {Storage} from '@/session/Storage';
import {requestOtp, verifyPhoneNumber, WRONG_CODE} from '@/store/phoneVerification/actions';
import {isPhoneNumber, plainPhone} from '@/utils/validators';
import {useResendClock} from './useResendClock';

type Verified = {wasVerifiedBefore: boolean; hasWaitingOrders?: number};

/** How long the good news stands before the screen moves on. */
const NEWS_TIME = 2000;
export const CODE_LENGTH = 6;

/**
 * Exactly 1 opens this same screen again for the next number, on the stack that Storage names. Any
 * other value, undefined and 2 included, goes back to the root.
 */
function moveOn(componentId: string, hasWaitingOrders?: number) {
  if (hasWaitingOrders === 1) {
    const {currentScreenStackId} = Storage;
    pushSingleScreen(currentScreenStackId, Screens.VerifyPhoneNumber, '', {}, false);
    return;
  }
  // The catch stands before the then, so backToTabRoot runs even if the pop has failed.
  Navigation.popToRoot(componentId)
    .catch(() => {})
    .then(() => backToTabRoot());
}

export function usePhoneVerification(componentId: string) {
  const dispatch = useDispatch();
  const clock = useResendClock();
  const [phone, setPhone] = useState('');
  const [phoneError, setPhoneError] = useState('');
  const [code, setCode] = useState('');
  const [codeError, setCodeError] = useState('');
  const [isCodeSent, setIsCodeSent] = useState(false);
  const [isBusy, setIsBusy] = useState(false);
  const [verified, setVerified] = useState<Verified>();
  const [hasReturned, setHasReturned] = useState(false);

  // Waits only once verified is set. Unmounting, or a change of componentId or verified, clears
  // the timer, so that a screen that has gone by then does not navigate.
  useEffect(() => {
    if (!verified) return;
    const timer = setTimeout(async () => {
      // She may be reading what a notification has opened.
      if (await host.whenFree(componentId)) moveOn(componentId, verified.hasWaitingOrders);
    }, NEWS_TIME);
    return () => clearTimeout(timer);
  }, [componentId, verified]);
  // Whoever comes back from the next number's screen can leave this one.
  useComponentDidAppear(() => setHasReturned(Boolean(verified)), componentId);

  // A failed request sets isBusy back and so allows another try; a success keeps this true through
  // verified.
  const isDone = isBusy || Boolean(verified);

  function isPhoneRight() {
    const isRight = isPhoneNumber(phone);
    setPhoneError(isRight ? '' : 'Số điện thoại không hợp lệ');
    return isRight;
  }

  // Both a number that was verified before and a code that was right end here. Setting verified
  // starts the timer of the effect above, so neither caller navigates by itself.
  function succeed(news: Verified) {
    logEvent(FIREBASE_LOG_EVENT.verifyPhoneNumberSuccess);
    setIsBusy(false);
    setVerified(news);
  }

  // The number is checked before the clock, so a bad number shows its error even while the clock
  // runs.
  function sendCode() {
    if (isDone || !isPhoneRight() || clock.isRunning) return;
    setIsBusy(true);
    dispatch(
      requestOtp(
        phone,
        answer => {
          // No code is needed here, so isCodeSent and the clock stay as they are.
          if (answer?.phoneVerified) {
            succeed({wasVerifiedBefore: true, hasWaitingOrders: answer.hasWaitingOrders});
            return;
          }
          setIsBusy(false);
          setIsCodeSent(true);
          clock.start();
        },
        reason => {
          setIsBusy(false);
          showToast({
            message: toldReason(reason, 'Đã xảy ra lỗi khi gửi mã xác thực. Vui lòng thử lại sau'),
            position: 'center',
          });
        },
      ),
    );
  }

  // changeCode passes the code in because its setCode takes effect only with the next render;
  // until then the state still holds the former code.
  function confirm(fullCode = code) {
    if (isDone) return;
    logEvent(FIREBASE_LOG_EVENT.verifyPhoneNumberButtonClick);
    if (!isPhoneRight()) return;
    setIsBusy(true);
    dispatch(
      verifyPhoneNumber(
        phone,
        fullCode,
        hasWaitingOrders => succeed({wasVerifiedBefore: false, hasWaitingOrders}),
        reason => {
          logEvent(FIREBASE_LOG_EVENT.verifyPhoneNumberError);
          setIsBusy(false);
          // A wrong code leaves its error standing, which keeps canConfirm false until another
          // full code clears it. Other failures only show a toast, and the same code can be sent
          // again.
          if (reason === WRONG_CODE) {
            setCodeError('Nhập mã OTP không chính xác. Vui lòng thử lại!');
          } else {
            showToast({
              message: 'Đã xảy ra lỗi khi xác thực. Vui lòng thử lại sau',
              position: 'center',
            });
          }
        },
      ),
    );
  }

  return {
    phone,
    phoneError,
    codeError,
    isCodeSent,
    isBusy,
    verified,
    clock,
    /** Nothing may be typed or pressed any more. */
    isDone,
    canLeave: !isDone || hasReturned,
    canConfirm: Boolean(phone && code && !phoneError && !codeError && !isDone),
    sendCode,
    // The wrapper drops whatever a press handler passes, which would otherwise be taken for
    // fullCode.
    confirm: () => confirm(),
    changePhone(text: string) {
      // The wait belongs to the number it was started for, so another number may be asked about at
      // once.
      clock.stop();
      setPhone(plainPhone(text));
      setPhoneError('');
    },
    /** Only a full code counts, and it is checked at once. */
    changeCode(text: string) {
      if (text.length !== CODE_LENGTH) return;
      setCode(text);
      setCodeError('');
      confirm(text);
    },
  };
}
