// Changes the password. The three texts live only here, and the service judges the old one.
import {useState} from 'react';
import {Keyboard, StyleSheet, TextInput, View} from 'react-native';
import {useDispatch} from 'react-redux';
import {ProgressBar} from '@/components/elements/ProgressBar';
import {useAndroidBackHandler} from '@/components/hooks/useAndroidBackHandler';
import {type ScreenProps, showToast} from '@/navigation';
import {popScreen} from '@/navigation/popScreen';
import type {Screens} from '@/navigation/Screens';
import type {AppDispatch} from '@/store';
import {changePassword} from '@/store/profiles/update';
import {bareInput, Colors, Typography} from '@/theme';
import {FormHeader} from '../FormHeader';

/**
 * Each name is also a key of the texts held in state, and `as const` keeps the names literal so
 * that `texts[name]` type-checks. The order here is the order on the screen.
 */
const FIELDS = [
  ['current', 'Mật khẩu cũ'],
  ['next', 'Mật khẩu mới'],
  ['repeated', 'Nhập lại mật khẩu mới'],
] as const;

const EMPTY = {current: '', next: '', repeated: ''};

/**
 * Returns the first fault found, or undefined when the texts may be sent. With current 'abcdef',
 * next 'abc' and repeated 'abd', the answer is the length message, although the repetition differs
 * too.
 */
function faultOf({current, next, repeated}: typeof EMPTY) {
  // Nothing is trimmed, so spaces count towards the six.
  if (next.length < 6) return 'Mật khẩu mới phải có ít nhất 6 ký tự';
  if (next === current) return 'Mật khẩu mới phải khác mật khẩu hiện tại!';
  if (repeated !== next) return 'Mật khẩu nhập lại phải giống mật khẩu mới!';
}

export function Password({componentId}: ScreenProps<typeof Screens.ChangePassword>) {
  const dispatch = useDispatch<AppDispatch>();
  const [texts, setTexts] = useState(EMPTY);
  const [isRunning, setIsRunning] = useState(false);
  const {current, next, repeated} = texts;
  // True while a change is running, which by React Native's convention marks the back press as
  // handled.
  useAndroidBackHandler(() => isRunning, componentId);

  async function onChanged() {
    // The running state is kept until the screen has gone, so `save` stays blocked meanwhile and
    // the toast comes after the pop.
    await popScreen(componentId);
    setIsRunning(false);
    showToast({message: 'Thay đổi mật khẩu thành công!'});
  }
  function onRefused(message?: string) {
    // The screen stays open with its texts, so the user can correct them and try again.
    setIsRunning(false);
    // An empty message also gives way to the built-in one.
    showToast({message: message || 'Thay đổi mật khẩu thất bại!'});
  }
  function save() {
    // Keeps a second tap from sending the change twice.
    if (isRunning) return;
    Keyboard.dismiss();
    // The header's `isReady` does not look at the length: 'abc' typed twice counts as ready there,
    // and is stopped here with a message.
    const fault = faultOf(texts);
    if (fault) return showToast({message: fault});
    setIsRunning(true);
    dispatch(changePassword(current, next, repeated, onChanged, onRefused));
  }

  return (
    <View style={styles.screen}>
      <FormHeader
        componentId={componentId}
        title="Đổi mật khẩu"
        isReady={next !== '' && next !== current && next === repeated}
        onSave={save}
      />
      {FIELDS.map(([name, placeholder]) => (
        <TextInput
          key={name}
          secureTextEntry
          aria-label={placeholder}
          placeholder={placeholder}
          placeholderTextColor={Colors.ink300}
          autoCapitalize="none"
          autoComplete={name === 'current' ? 'current-password' : 'new-password'}
          value={texts[name]}
          onChangeText={text => setTexts(before => ({...before, [name]: text}))}
          style={styles.input}
        />
      ))}
      {isRunning && <ProgressBar color={Colors.white500} style={styles.cover} />}
    </View>
  );
}

/**
 * The cover gets its transparency from the two digits added to the colour, which works as long as
 * `Colors.black` is a six-digit hex string.
 */
const styles = StyleSheet.create({
  screen: {flex: 1, backgroundColor: Colors.white500},
  input: {
    ...Typography['16r'],
    ...bareInput,
    height: 56,
    marginHorizontal: 16,
    borderBottomWidth: 1,
    borderBottomColor: Colors.ink50,
  },
  cover: {...StyleSheet.absoluteFill, backgroundColor: `${Colors.black}66`},
});
