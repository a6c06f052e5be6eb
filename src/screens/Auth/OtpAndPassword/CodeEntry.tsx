/*
 * Lays out the entry of the one-time code: heading, optional hint, field and the row for asking
 * again. It keeps no state: the text, the handlers and the countdown all come in as props.
 */
import {StyleSheet, Text, View} from 'react-native';
import {Button, FloatLabelTextField} from '@/components/elements';
import {Colors, Typography} from '@/theme';
import {Checking, type EntryProps, entryStyles} from './parts';

/**
 * The field takes no more characters than this, and the screen sends the code as soon as it has
 * this many. The heading spells out the 6 itself, so the two have to change together.
 */
export const CODE_LENGTH = 6;

type CodeEntryProps = EntryProps & {
  /** Says where the code was sent. */
  message?: string;
  /**
   * Above 0 the count is shown and the button is disabled; at 0 the count goes and the button can
   * be pressed.
   */
  secondsToResend: number;
  onResend: () => void;
};

export const CodeEntry = ({
  field,
  isChecking,
  message,
  secondsToResend,
  onResend,
}: CodeEntryProps) => (
  <>
    <Text role="heading" style={entryStyles.title}>
      Nhập mã gồm 6 chữ số
    </Text>
    {message ? <Text style={entryStyles.hint}>{message}</Text> : null}
    <FloatLabelTextField
      {...field}
      placeholder="Mã xác thực..."
      keyboardType="number-pad"
      autoComplete="one-time-code"
      autoCapitalize="none"
      returnKeyType="done"
      selectTextOnFocus
      maxLength={CODE_LENGTH}
      activeColor={Colors.primaryA500}
      inputAccessory={() => isChecking && <Checking />}
      wrapperStyle={entryStyles.field}
      boxStyle={entryStyles.box}
    />
    <View style={styles.resend}>
      {secondsToResend > 0 && <Text style={styles.seconds}>{secondsToResend}s</Text>}
      <Button
        label="Gửi lại mã xác thực"
        labelStyle={[styles.link, secondsToResend > 0 && styles.waiting]}
        disabled={secondsToResend > 0}
        onPress={onResend}
      />
    </View>
  </>
);

/**
 * Digits of equal width keep the count from jittering as it ticks.
 */
const styles = StyleSheet.create({
  resend: {
    minHeight: 44,
    flexDirection: 'row',
    justifyContent: 'flex-end',
    alignItems: 'center',
    gap: 8,
  },
  seconds: {...Typography['14r'], color: Colors.black600, fontVariant: ['tabular-nums']},
  link: {...Typography['14m'], color: Colors.primaryA500},
  waiting: {color: Colors.ink400},
});
