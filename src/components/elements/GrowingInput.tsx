import type {Ref} from 'react';
import {StyleSheet, Text, TextInput, type TextInputProps, View} from 'react-native';
import {bareInput, Colors, Typography} from '@/theme';

type GrowingInputProps = Omit<TextInputProps, 'style'> & {
  ref?: Ref<TextInput>;
  minHeight?: number;
  /** A longer text scrolls. */
  maxHeight?: number;
};

/** A text field that is as high as its lines. */
export const GrowingInput = ({minHeight, maxHeight, ...input}: GrowingInputProps) => (
  <View style={[styles.box, {minHeight, maxHeight}]}>
    {/* A browser's field never shrinks by itself, so an unseen copy of the text gives the height. */}
    <Text aria-hidden style={[styles.text, styles.copy]}>
      {`${input.value ?? ''}\u200b`}
    </Text>
    <TextInput
      multiline
      // An iPhone follows the last line only in a field that can't scroll by itself.
      scrollEnabled={maxHeight !== undefined}
      placeholderTextColor={Colors.ink400}
      underlineColorAndroid="transparent"
      {...input}
      style={[styles.text, styles.input]}
    />
  </View>
);

const styles = StyleSheet.create({
  box: {flexShrink: 1, overflow: 'hidden'},
  text: {...Typography['16r'], lineHeight: 20},
  copy: {opacity: 0},
  input: {...StyleSheet.absoluteFill, ...bareInput, padding: 0, textAlignVertical: 'top'},
});
