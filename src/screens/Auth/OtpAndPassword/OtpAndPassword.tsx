/*
 * Takes either the one-time code or the password for a phone number and signs in with it. The
 * screen owns the mode and both texts, and hands the matching entry its value and handlers. Both
 * ways end in `signIn`, which leads on after success and puts the focus back into the field after
 * a refusal. Another code is asked for through `useCodeRequest`, whose answer comes back to
 * `onAnswer` and restarts the resend clock.
 */
import {Image} from 'expo-image';
import {useEffect, useRef, useState} from 'react';
import {Keyboard, ScrollView, StyleSheet} from 'react-native';
import type {ApiResponse} from '@/api';
import {toldReason} from '@/api/envelope';
import type {FloatLabelTextFieldHandle} from '@/components/elements';
import {NineMoons} from '@/components/feed/NineMoons';
import {type ScreenProps, showToast} from '@/navigation';
import {popScreen} from '@/navigation/popScreen';
import type {Screens} from '@/navigation/Screens';
import {Images} from '@/theme/images';
import {CODE_NOT_SENT, useCodeRequest} from '../codeRequest';
import {continueAfterSignIn} from '../continueAfterSignIn';
import {CODE_LENGTH, CodeEntry} from './CodeEntry';
import {PasswordEntry, SHORTEST_PASSWORD} from './PasswordEntry';
import {OutlinedButton} from './parts';
import {showTopToast} from './showTopToast';
import {type Mode, useFieldInView} from './useFieldInView';
import {usePhoneSignIn} from './usePhoneSignIn';
import {useResendClock} from './useResendClock';

/**
 * In milliseconds, counted from the first mount and again from each change of mode.
 */
const FOCUS_DELAY = 500;

/** The second step of signing in by phone: the code that was sent to it, or the password. */
export function OtpAndPassword({
  componentId,
  phoneNumber,
  messageOTPSendToZaloOrPhone,
  onBoardingVersion,
  recaptcha,
}: ScreenProps<typeof Screens.OtpAndPassword>) {
  const [mode, setMode] = useState<Mode>('otp');
  // Starts with the text handed over by the screen before; each code sent again replaces it with
  // the service's new one.
  const [message, setMessage] = useState(messageOTPSendToZaloOrPhone);
  // Both texts are kept here and not in the entries, which unmount on a change of mode, so what
  // was typed is still there on the way back.
  const [code, setCode] = useState('');
  const [password, setPassword] = useState('');
  const clock = useResendClock();
  // One ref is enough for two fields, since only the entry of the current mode is mounted.
  const field = useRef<FloatLabelTextFieldHandle>(null);
  // The scroll distance depends on the mode and on where the last button lies. That button is
  // keyed by the mode, so it mounts anew on a switch and reports its layout again.
  const {scrollView, contentStyle, onLastButtonLayout, ...focusHandlers} = useFieldInView(mode);
  const {isChecking, signIn} = usePhoneSignIn({
    phone: phoneNumber,
    onSuccess: result => continueAfterSignIn(result, onBoardingVersion),
    onRefused: () => field.current?.focus(),
  });
  const {requestCode, challenge} = useCodeRequest({phone: phoneNumber, recaptcha, onAnswer});

  // biome-ignore lint/correctness/useExhaustiveDependencies: each mode has a field of its own
  useEffect(() => {
    const timer = setTimeout(() => field.current?.focus(), FOCUS_DELAY);
    // A switch or a closed screen within the delay drops the pending focus.
    return () => clearTimeout(timer);
  }, [mode]);

  // Status 1 shows the new message and starts the wait again. Any other answer, or none at all,
  // leaves the clock as it is, so the button stays usable for another try.
  function onAnswer(answer?: ApiResponse) {
    if (answer?.status === 1) {
      setMessage(answer.msg);
      clock.restart();
      return;
    }
    if (answer) showTopToast(toldReason(answer.msg, CODE_NOT_SENT));
    else showToast({message: CODE_NOT_SENT});
  }

  // Sends without a press on any button: five characters are only stored, the sixth closes the
  // keyboard and signs in. A code corrected during a check comes through here too, and `signIn`
  // keeps it until the running request is refused.
  function changeCode(text: string) {
    setCode(text);
    if (text.length < CODE_LENGTH) return;
    Keyboard.dismiss();
    // Passes `text` because `code` still holds the value of the last render here.
    signIn({authType: 'phone_otp', otp: text});
  }

  // Serves the keyboard's done key. It can send the same code once more after a refusal, which
  // `changeCode` cannot, as it needs a change of the text.
  function submitCode() {
    if (code.length >= CODE_LENGTH) signIn({authType: 'phone_otp', otp: code});
    else showTopToast('Bạn vui lòng nhập OTP đã được gửi đến điện thoại/zalo của bạn.');
  }

  // Nothing typed and too little typed get different messages: '' asks for a password, five
  // characters are called too short, six are sent.
  function submitPassword() {
    if (password.length >= SHORTEST_PASSWORD) {
      signIn({authType: 'phone_number', password});
      return;
    }
    Keyboard.dismiss();
    showTopToast(password ? 'Bạn nhập mật khẩu quá ngắn!' : 'Bạn chưa nhập mật khẩu!');
  }

  return (
    <NineMoons>
      <ScrollView
        ref={scrollView}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={[styles.content, contentStyle]}
      >
        <Image source={Images.logo} contentFit="contain" style={styles.logo} />
        {mode === 'otp' ? (
          <CodeEntry
            field={{
              ...focusHandlers,
              ref: field,
              value: code,
              onChangeText: changeCode,
              onSubmitEditing: submitCode,
            }}
            isChecking={isChecking}
            message={message}
            secondsToResend={clock.seconds}
            onResend={requestCode}
          />
        ) : (
          <PasswordEntry
            field={{
              ...focusHandlers,
              ref: field,
              value: password,
              onChangeText: setPassword,
              onSubmitEditing: submitPassword,
            }}
            isChecking={isChecking}
          />
        )}
        <OutlinedButton title="Nhập số điện thoại khác" onPress={() => popScreen(componentId)} />
        <OutlinedButton
          key={mode}
          title={mode === 'otp' ? 'Đăng nhập với mật khẩu' : 'Đăng nhập với OTP'}
          onPress={() => setMode(mode === 'otp' ? 'password' : 'otp')}
          onLayout={onLastButtonLayout}
        />
      </ScrollView>
      {challenge}
    </NineMoons>
  );
}

const styles = StyleSheet.create({
  content: {paddingTop: 40, paddingHorizontal: 32, paddingBottom: 16},
  logo: {height: 56, marginBottom: 24},
});
