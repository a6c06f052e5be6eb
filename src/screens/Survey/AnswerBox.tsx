import {StyleSheet, TextInput, type TextInputProps} from 'react-native';
import {bareInput, Colors, Typography} from '@/theme';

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
    ...bareInput,
    padding: 12,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: Colors.ink100,
    textAlignVertical: 'top',
    backgroundColor: Colors.white500,
  },
});
