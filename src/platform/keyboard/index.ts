import {Keyboard, Platform, type TextInput} from 'react-native';

/**
 * Lets the user write in a field. Android's back key closes the keyboard and leaves the field its
 * focus, and a field that has the focus ignores `focus()`.
 */
export function openKeyboard(field?: Pick<TextInput, 'focus' | 'blur'> | null) {
  if (Platform.OS === 'android' && !Keyboard.isVisible()) field?.blur();
  field?.focus();
}
