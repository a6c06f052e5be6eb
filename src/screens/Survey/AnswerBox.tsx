import {StyleSheet, TextInput, type TextInputProps} from 'react-native';
import {Colors, Typography} from '@/theme';

/** The box for a typed answer. */
export const AnswerBox = ({style, ...props}: TextInputProps) => (
  <TextInput
    multiline
    placeholderTextColor={Colors.ink300}
    {...props}
    style={[styles.box, style]}
  />
);

const styles = StyleSheet.create({
  box: {
    ...Typography['16r'],
    padding: 12,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: Colors.ink100,
    textAlignVertical: 'top',
    color: Colors.ink900,
    backgroundColor: Colors.white500,
  },
});
