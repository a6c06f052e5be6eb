/*
 * Lays out the phone check: a number field, a button that sends the code, a code field and a
 * confirm button. The state and the actions come from usePhoneVerification; this component
 * connects them to the fields and adds focus, scrolling and the way back. The flags lead through
 * the steps: the code field opens once a code was sent, and both fields close once the check is
 * done. StatusBox shows the progress and the result.
 */
import {LinearGradient} from 'expo-linear-gradient';
import {useEffect, useRef} from 'react';
import {Image, Keyboard, ScrollView, StyleSheet, Text, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {
  ActionButton,
  Button,
  FloatLabelTextField,
  type FloatLabelTextFieldHandle,
} from '@/components/elements';
import {useAndroidBackHandler} from '@/components/hooks/useAndroidBackHandler';
import type {ScreenProps} from '@/navigation/params';
import {popScreen} from '@/navigation/popScreen';
import type {Screens} from '@/navigation/Screens';
import {Colors, Typography} from '@/theme';
import {LONGEST_PHONE_TEXT} from '@/utils/validators';
import {ContactLine} from './ContactLine';
import {StatusBox} from './StatusBox';
import {CODE_LENGTH, usePhoneVerification} from './usePhoneVerification';

/** Proves a phone number, which brings the courses that were ordered with it to the account. */
export function VerifyPhoneNumber({componentId}: ScreenProps<typeof Screens.VerifyPhoneNumber>) {
  // The one source of state for this screen. The hook also gets the screen's id.
  const verification = usePhoneVerification(componentId);
  const {phone, clock, isBusy, isDone, isCodeSent, canLeave, verified} = verification;
  // Both refs serve only the effects below, which focus the code field and scroll to the result.
  const codeField = useRef<FloatLabelTextFieldHandle>(null);
  const content = useRef<ScrollView>(null);
  const {top, bottom} = useSafeAreaInsets();

  // While leaving isn't allowed the back press is swallowed. The button at the top is disabled by
  // the same flag, so both ways out agree.
  useAndroidBackHandler(() => !canLeave, componentId);
  useEffect(() => {
    // The code field can't be edited until isCodeSent is true. The effect runs after that render,
    // when the field already accepts input.
    if (isCodeSent) codeField.current?.focus();
  }, [isCodeSent]);
  // On a small phone the good news would stand below the button, unseen.
  useEffect(() => {
    if (verified) content.current?.scrollToEnd();
  }, [verified]);

  // The order of the siblings matters: the gradient is shown only while busy and lies over the
  // scrolled content, and the footer follows it so that its button is drawn on top. While the
  // clock runs, the send button shows the seconds, as in "(30) ", and its spoken label says the
  // same in words. After success the whole form is dimmed and its fields are locked.
  return (
    <View style={styles.page}>
      <ScrollView
        ref={content}
        keyboardShouldPersistTaps="handled"
        style={styles.column}
        contentContainerStyle={[styles.content, {paddingTop: 12 + top}]}
      >
        <Button
          icon="ic-chevron-left"
          disabled={!canLeave}
          onPress={() => {
            // The keyboard is put away before the screen is popped, so it doesn't outlast its
            // field.
            Keyboard.dismiss();
            popScreen(componentId);
          }}
          style={styles.back}
        />
        <View style={styles.titleRow}>
          <Text role="heading" style={styles.title}>
            {'Xác thực\nSố điện thoại'}
          </Text>
          <Image
            aria-hidden
            source={require('@assets/imgs/onboarding/img_lock_course.webp')}
            resizeMode="contain"
            style={styles.lock}
          />
        </View>

        <View style={isDone && styles.dimmed}>
          <Text style={styles.question}>Nhập số điện thoại của bạn:</Text>
          <FloatLabelTextField
            aria-label="Số điện thoại"
            autoFocus
            autoComplete="tel"
            keyboardType="number-pad"
            maxLength={LONGEST_PHONE_TEXT}
            editable={!isDone}
            hasError={verification.phoneError}
            onChangeText={verification.changePhone}
            onSubmitEditing={verification.sendCode}
            wrapperStyle={styles.field}
          />
          <View style={styles.codeRow}>
            <Text style={styles.question}>Nhập mã OTP:</Text>
            <Button
              aria-label={clock.isRunning ? `Gửi mã sau ${clock.secondsLeft} giây` : 'Gửi mã'}
              label={clock.isRunning ? `(${clock.secondsLeft}) ` : 'Gửi mã'}
              labelStyle={[styles.send, clock.isRunning && styles.seconds]}
              disabled={isDone}
              onPress={verification.sendCode}
            />
          </View>
          <FloatLabelTextField
            ref={codeField}
            placeholder="Mã xác thực..."
            autoComplete="one-time-code"
            keyboardType="number-pad"
            returnKeyType="done"
            maxLength={CODE_LENGTH}
            editable={isCodeSent && !isDone}
            hasError={verification.codeError}
            onChangeText={verification.changeCode}
            wrapperStyle={[styles.field, !isCodeSent && styles.dimmed]}
          />
        </View>
        <StatusBox isBusy={isBusy} phone={phone} verified={verified} />
      </ScrollView>
      {isBusy && (
        <LinearGradient colors={[Colors.white100, Colors.white500]} style={styles.gradient} />
      )}
      <View style={[styles.footer, {paddingBottom: 16 + bottom}]}>
        <ActionButton
          title="XÁC NHẬN"
          disabled={!verification.canConfirm}
          disabledColor="#A5ADBB"
          onPress={verification.confirm}
          style={styles.confirm}
        />
        <ContactLine />
      </View>
    </View>
  );
}

/**
 * The dimmed style serves two cases: the code field before a code was sent, and the whole form
 * after success. The gradient covers the lower half of the page but lets touches through, so the
 * content beneath can still be scrolled. The footer takes its place below the scroll view in the
 * normal layout, so it never covers the last lines.
 */
const styles = StyleSheet.create({
  page: {flex: 1, backgroundColor: Colors.white500},
  column: {flex: 1},
  content: {paddingHorizontal: 16, paddingBottom: 16},
  back: {width: 40, height: 40, borderRadius: 20, backgroundColor: Colors.ink50},
  titleRow: {flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between'},
  title: {...Typography['24b'], color: Colors.ink900, flexShrink: 1},
  lock: {width: 96, height: 96},
  dimmed: {opacity: 0.4},
  question: {...Typography['14m'], color: Colors.ink900},
  field: {marginTop: 8},
  codeRow: {flexDirection: 'row', justifyContent: 'space-between', marginTop: 20},
  send: {...Typography['14m'], color: Colors.primaryA500},
  seconds: {color: Colors.red500},
  gradient: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    height: '50%',
    pointerEvents: 'none',
  },
  footer: {paddingHorizontal: 16, paddingTop: 8},
  confirm: {marginTop: 0},
});
