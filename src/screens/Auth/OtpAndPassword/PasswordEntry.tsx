/*
 * Lays out the entry of the password with a button to show it and one to sign in. The text belongs
 * to the screen; only whether it is hidden is kept here.
 */
import {useState} from 'react';
import {StyleSheet, Text} from 'react-native';
import {ActionButton, Button, FloatLabelTextField} from '@/components/elements';
import {Colors, Typography} from '@/theme';
import {type EntryProps, entryStyles} from './parts';

/**
 * The screen refuses to send anything shorter, and the button takes its colour from the same
 * limit. The hint names the 6 in its own text and has to follow a change.
 */
export const SHORTEST_PASSWORD = 6;

export function PasswordEntry({field, isChecking}: EntryProps) {
  // Starts hidden again whenever the person comes back from the code, because this entry is
  // mounted anew.
  const [isHidden, setHidden] = useState(true);
  // Only colours the button. A press with five characters still reaches `onSubmitEditing`, where
  // the screen says what is wrong.
  const isLongEnough = field.value.length >= SHORTEST_PASSWORD;
  return (
    <>
      <Text role="heading" style={entryStyles.title}>
        Nhập mật khẩu
      </Text>
      <Text style={entryStyles.hint}>
        Mật khẩu bao gồm ít nhất 6 ký tự, có thể bao gồm số, chữ thường, chữ hoa và ký tự đặc biệt.
      </Text>
      <FloatLabelTextField
        {...field}
        placeholder="Nhập mật khẩu"
        autoComplete="current-password"
        autoCapitalize="none"
        autoCorrect={false}
        returnKeyType="done"
        secureTextEntry={isHidden}
        activeColor={Colors.primaryA500}
        inputAccessory={() => (
          <Button
            icon={isHidden ? 'ic-eye-off' : 'ic-eye'}
            iconSize={20}
            iconColor={Colors.ink400}
            aria-label={isHidden ? 'Hiện mật khẩu' : 'Ẩn mật khẩu'}
            onPress={() => setHidden(!isHidden)}
            style={styles.eye}
          />
        )}
        wrapperStyle={entryStyles.field}
        boxStyle={entryStyles.box}
      />
      <ActionButton
        title="ĐĂNG NHẬP"
        loading={isChecking}
        enabledColor={isLongEnough ? Colors.primaryA500 : Colors.ink300}
        onPress={field.onSubmitEditing}
        style={styles.button}
        textStyle={Typography['14b']}
      />
    </>
  );
}

const styles = StyleSheet.create({
  eye: {width: 32, height: 32, marginRight: 10},
  button: {height: 48, marginTop: 16, borderRadius: 30},
});
