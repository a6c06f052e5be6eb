import type {Ref} from 'react';
import {
  type StyleProp,
  StyleSheet,
  Text,
  TextInput,
  type TextInputProps,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import {bareInput, Colors, Typography} from '@/theme';

type FieldTitleProps = {title: string; isRequire?: boolean; titleStyle?: StyleProp<TextStyle>};

export const FieldTitle = ({title, isRequire, titleStyle}: FieldTitleProps) => (
  <Text style={[styles.title, titleStyle]}>
    {title}
    {isRequire && <Text style={styles.red}> *</Text>}
  </Text>
);

type InputWithTitleProps = FieldTitleProps &
  Omit<TextInputProps, 'style'> & {
    ref?: Ref<TextInput>;
    errMessage?: string;
    style?: StyleProp<ViewStyle>;
    inputStyle?: StyleProp<TextStyle>;
  };

export const InputWithTitle = ({
  title,
  isRequire,
  errMessage,
  style,
  titleStyle,
  inputStyle,
  ...input
}: InputWithTitleProps) => (
  <View style={[styles.block, style]}>
    <FieldTitle title={title} isRequire={isRequire} titleStyle={titleStyle} />
    <TextInput
      aria-label={title}
      {...input}
      autoCapitalize="none"
      placeholderTextColor={Colors.ink300}
      style={[fieldBox, styles.input, inputStyle]}
    />
    {errMessage ? <Text style={[styles.error, styles.red]}>*{errMessage}</Text> : null}
  </View>
);

export const fieldBox = {
  minHeight: 48,
  paddingHorizontal: 12,
  borderWidth: 1,
  borderColor: Colors.ink100,
  borderRadius: 8,
};

const styles = StyleSheet.create({
  block: {width: '100%'},
  title: {...Typography['14m'], color: Colors.ink900, marginTop: 16, marginBottom: 6},
  input: {...Typography['16r'], ...bareInput},
  error: {...Typography['12r'], marginTop: 4},
  red: {color: Colors.red500},
});
