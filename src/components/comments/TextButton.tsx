import {StyleSheet, Text} from 'react-native';
import {Touchable} from '@/components/elements/Touchable';
import {usePressDebounce} from '@/components/hooks/usePressDebounce';
import {Typography} from '@/theme';

type TextButtonProps = {label: string; color: string; disabled?: boolean; onPress: () => void};

/** A word under a comment that does something to it. */
export function TextButton({label, color, disabled, onPress}: TextButtonProps) {
  const press = usePressDebounce(onPress);
  return (
    <Touchable disabled={disabled} hitSlop={REACH} onPress={() => press()}>
      <Text style={[styles.label, {color}]}>{label}</Text>
    </Touchable>
  );
}

const REACH = {top: 10, right: 8, bottom: 10, left: 8};

const styles = StyleSheet.create({label: Typography['12m']});
