/*
 * Collects a display name, an optional photo and, unless the account came through Apple, a
 * birthday, and then moves on to the onboarding. The fields write into local state, and goOn
 * checks the name, hands all three values to saveProfile and waits for its answer. The answer is
 * either nothing or a message to show. Going back is blocked for as long as the screen's handler
 * is in place.
 */
import {useEffect, useRef, useState} from 'react';
import {ScrollView, StyleSheet, Text, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {useDispatch, useSelector} from 'react-redux';
import {
  ActionButton,
  FloatLabelTextField,
  type FloatLabelTextFieldHandle,
} from '@/components/elements';
import {ItemPickDate} from '@/components/elements/ItemPickDate';
import {useAndroidBackHandler} from '@/components/hooks/useAndroidBackHandler';
import {dragHidesKeyboard} from '@/components/lists/dragHidesKeyboard';
import {showToast, startOnBoarding} from '@/navigation';
import type {ScreenProps} from '@/navigation/params';
import {pickPhoto} from '@/navigation/pickPhoto';
import type {Screens} from '@/navigation/Screens';
import type {PickedPhoto} from '@/platform/photoPicker';
import type {AppDispatch, RootState} from '@/store';
import {Colors, Typography} from '@/theme';
import {AvatarButton} from './AvatarButton';
import {saveProfile} from './saveProfile';
import {BottomWave, TopWave} from './Waves';

/**
 * One day in milliseconds: 86,400,000.
 */
const DAY = 24 * 60 * 60 * 1000;
/**
 * A function, so the limits are counted from the moment it is called and not from when the module
 * was loaded. Years count as 365 days here: the youngest allowed is 16 * 365 = 5,840 days old.
 */
const birthdays = () => ({
  minimumDate: new Date(Date.now() - 100 * 365 * DAY),
  maximumDate: new Date(Date.now() - 16 * 365 * DAY),
});

/**
 * Gives the message to show, or undefined for a name that may be saved. It checks only the lower
 * limit, so "a" is refused and "an" passes; the upper limit of 24 is kept by the field's
 * maxLength.
 */
function faultOf(name: string): string | undefined {
  if (name.length < 2) return 'Hãy nhập tên hiển thị từ 2 - 24 kí tự!';
  if (name.includes('@')) return 'Tên hiển thị không được chứa kí tự đặc biệt!';
}

/** Asks a new user for her name, and leads on to the onboarding. */
export function NewUserInfoUpdate({componentId}: ScreenProps<typeof Screens.NewUserInfoUpdate>) {
  const dispatch: AppDispatch = useDispatch();
  // For 'apple' the date field isn't rendered, so birthday stays empty and saveProfile leaves the
  // date out.
  const authType = useSelector((state: RootState) => state.app.user.authType);
  const [name, setName] = useState('');
  const [photo, setPhoto] = useState<PickedPhoto>();
  // Empty until a date is picked. The date is optional: the button at the bottom waits only for a
  // name.
  const [birthday, setBirthday] = useState('');
  const column = useRef<ScrollView>(null);
  const nameField = useRef<FloatLabelTextFieldHandle>(null);
  const {top, bottom} = useSafeAreaInsets();

  // Returning true marks the back press as handled, so it doesn't leave the screen.
  useAndroidBackHandler(() => true, componentId);
  useEffect(() => {
    // While the screen still moves in, the keyboard would make it stutter.
    const timer = setTimeout(() => nameField.current?.focus(), 600);
    // If the screen goes within the 600 ms, the timer must not fire for a field that is gone.
    return () => clearTimeout(timer);
  }, []);

  // The name is checked before anything is uploaded or sent. saveProfile resolves with a message
  // when the profile wasn't stored; the message is shown, and the onboarding starts after either
  // outcome.
  async function goOn() {
    const fault = faultOf(name);
    if (fault) return showToast({message: fault});
    const objection = await saveProfile(dispatch, {name, birthday, photo});
    if (objection) showToast({message: objection});
    startOnBoarding();
  }

  return (
    <View style={styles.page}>
      <TopWave />
      <BottomWave />
      <ScrollView
        ref={column}
        {...dragHidesKeyboard}
        keyboardShouldPersistTaps="handled"
        style={styles.column}
        contentContainerStyle={[styles.content, {paddingTop: 32 + top}]}
      >
        <Text role="heading" style={styles.title}>
          Thông tin tài khoản
        </Text>
        <AvatarButton
          photo={photo}
          onPress={async () => {
            // When nothing was picked, the earlier photo stays.
            const picked = await pickPhoto();
            if (picked) setPhoto(picked);
          }}
        />
        <Text style={styles.question}>Tên hiển thị:</Text>
        <FloatLabelTextField
          ref={nameField}
          placeholder="Tên hiển thị"
          autoComplete="name"
          maxLength={24}
          onChangeText={setName}
          wrapperStyle={styles.field}
        />
        {authType !== 'apple' && (
          <>
            <Text style={styles.question}>Ngày sinh của bạn:</Text>
            <ItemPickDate
              aria-label="Ngày sinh của bạn"
              value={birthday}
              getDate={picked => {
                // The date is kept as the picker gives it; saveProfile turns it around for the
                // request.
                setBirthday(picked);
                column.current?.scrollToEnd({animated: true});
              }}
              datesNow={birthdays}
              style={styles.field}
            />
          </>
        )}
      </ScrollView>
      <View style={[styles.footer, {paddingBottom: 16 + bottom}]}>
        <ActionButton title="TIẾP TỤC" disabled={!name} onPress={goOn} style={styles.goOn} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: {flex: 1, backgroundColor: Colors.white500},
  column: {flex: 1},
  content: {paddingHorizontal: 16, paddingBottom: 16},
  title: {...Typography['24b'], color: Colors.ink900, textAlign: 'center'},
  question: {...Typography['14m'], color: Colors.ink900, marginTop: 24},
  field: {marginTop: 8, backgroundColor: 'transparent'},
  footer: {paddingHorizontal: 16, paddingTop: 8},
  goOn: {marginTop: 0},
});
