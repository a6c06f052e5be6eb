/*
 * Ties two ways of signing in to one screen. The phone path runs from `PhoneEntry` through
 * `continueByPhone` and `requestCode` to `openCodeStep`, which pushes the screen for the code. The
 * account path runs through `useAccountSignIn`, which first has `SignedIn` shown in place of the
 * form and then calls `continueAfterSignIn`. Both read the onboarding version from its ref only
 * when they lead on, so they take what it holds at that moment.
 */
import {useEffect, useMemo, useState} from 'react';
import {ScrollView, StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import type {ApiResponse} from '@/api';
import {toldReason} from '@/api/envelope';
import {Button} from '@/components/elements';
import {useAndroidBackHandler} from '@/components/hooks/useAndroidBackHandler';
import {
  isLogin,
  Navigation,
  pushSingleScreen,
  returnFromSignIn,
  showToast,
  startApp,
} from '@/navigation';
import {useComponentDidAppear} from '@/navigation/hooks';
import {NavigationContext} from '@/navigation/NavigationContext';
import type {ScreenProps} from '@/navigation/params';
import {Screens} from '@/navigation/Screens';
import {host} from '@/platform/navigation';
import {Storage} from '@/session/Storage';
import {refreshFCMToken} from '@/store/app';
import {Colors, Typography} from '@/theme';
import {isPhoneNumber, plainPhone} from '@/utils/validators';
import {CODE_NOT_SENT, useCodeRequest} from '../codeRequest';
import {AgreeFooter, LogInFooter} from '../components';
import {continueAfterSignIn} from '../continueAfterSignIn';
import {Background} from './Background';
import {PhoneEntry} from './PhoneEntry';
import {SignedIn} from './SignedIn';
import {useAccountSignIn} from './useAccountSignIn';
import {useLoginConfig} from './useLoginConfig';

/** Where a person signs in: by phone, or with an account of another service. */
export function Login({componentId}: ScreenProps<typeof Screens.LogIn>) {
  // Holds the text as `plainPhone` returns it, not as it was typed. The length check of the
  // button, the validity check and the code request all work on this form.
  const [phone, setPhone] = useState('');
  const {config, onBoardingVersion} = useLoginConfig();
  const {isSignedIn, ...accountHandlers} = useAccountSignIn(result =>
    continueAfterSignIn(result, onBoardingVersion.current),
  );
  // The confirmation leads on by itself: whoever has left it would be taken off her screen.
  useAndroidBackHandler(() => isSignedIn, componentId);
  const {requestCode, hasChallenge, challenge} = useCodeRequest({
    phone,
    recaptcha: config.recaptcha,
    onAnswer: openCodeStep,
  });
  // Kept the same between renders, so that typing a digit doesn't render everything that reads the
  // context.
  const context = useMemo(() => ({componentId}), [componentId]);
  const insets = useSafeAreaInsets();

  useEffect(() => {
    refreshFCMToken();
  }, []);
  // A link may have opened the application over this screen, and she has signed in there.
  const [wasSignedIn] = useState(isLogin);
  // `wasSignedIn` is read once, at the first render. Only a change from guest to signed in
  // restarts the application: somebody who was signed in when the screen opened stays on it.
  useComponentDidAppear(() => {
    if (!wasSignedIn && isLogin()) startApp();
  }, componentId);

  async function openCodeStep(answer?: ApiResponse) {
    // A missing answer is treated like any status other than 1, so `answer` is certain to exist
    // below.
    if (answer?.status !== 1) {
      showToast({message: toldReason(answer?.msg, CODE_NOT_SENT)});
      return;
    }
    // She may be reading what a notification has opened.
    if (!(await host.whenFree(componentId))) return;
    // Put together after the wait: the onboarding version is the current one, while `phone`
    // belongs to the render that made this function.
    const props = {
      phoneNumber: phone,
      messageOTPSendToZaloOrPhone: answer.msg,
      onBoardingVersion: onBoardingVersion.current,
      recaptcha: config.recaptcha,
    };
    pushSingleScreen(Storage.currentScreenStackId, Screens.OtpAndPassword, '', props, false);
  }

  // Tries the ways out in turn: `returnFromSignIn`, then a pop, and a start of the application if
  // the pop fails.
  async function skip() {
    if (await returnFromSignIn()) return;
    // A guest may have opened it from a tab. Alone in its stack it can't be popped.
    Navigation.pop(componentId).catch(() => startApp());
  }

  function continueByPhone() {
    if (hasChallenge && !isPhoneNumber(phone)) showToast({message: 'Số điện thoại không hợp lệ!'});
    else requestCode();
  }

  // Has to stay below all the hooks, which must run in the same order at each render. The form
  // goes away, but this component stays mounted.
  if (isSignedIn) return <SignedIn />;
  return (
    <NavigationContext value={context}>
      <View style={styles.screen}>
        <ScrollView
          bounces={false}
          keyboardShouldPersistTaps="handled"
          contentContainerStyle={styles.content}
        >
          <Background />
          <View style={[styles.top, {paddingTop: insets.top + 12}]}>
            {!config.hideByPassButton && (
              <Button
                label="Bỏ qua"
                labelStyle={styles.skipLabel}
                icon="ic-chevron-right"
                iconSize={16}
                iconColor={Colors.primaryA500}
                iconStyle={styles.skipIcon}
                onPress={skip}
                style={styles.skip}
              />
            )}
          </View>
          <View style={[styles.sheet, {paddingBottom: insets.bottom}]}>
            <PhoneEntry
              phone={phone}
              onChangePhone={text => setPhone(plainPhone(text))}
              onContinue={continueByPhone}
            />
            <LogInFooter
              {...accountHandlers}
              hideFacebookLoginButton={false}
              hideGoogleLoginButton
            />
            <AgreeFooter />
          </View>
        </ScrollView>
      </View>
      {challenge}
    </NavigationContext>
  );
}

/**
 * The picture is positioned absolutely and takes no room, so the automatic margin pushes the sheet
 * to the bottom. The picture ends 308 points above the bottom of the window and the sheet is at
 * least 320 high, so they overlap by 12 or more and the picture shows behind the rounded corners.
 */
const styles = StyleSheet.create({
  screen: {flex: 1, backgroundColor: Colors.white500},
  content: {flexGrow: 1},
  sheet: {
    minHeight: 320,
    marginTop: 'auto',
    paddingTop: 20,
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
    backgroundColor: Colors.white500,
  },
  // The room stays when the keyboard leaves little, so the button never covers the field.
  top: {alignItems: 'flex-end', minHeight: 56, paddingRight: 8, pointerEvents: 'box-none'},
  skip: {
    flexDirection: 'row-reverse',
    paddingVertical: 6,
    paddingHorizontal: 12,
    borderRadius: 20,
    backgroundColor: Colors.white500,
  },
  skipLabel: {...Typography['14m'], color: Colors.primaryA500},
  skipIcon: {marginRight: 0, marginLeft: 4},
});
