/*
 * Draws a search header that keeps the typed text in its own state, so the caller needn't pass it
 * back. Each edit is stored first and then reported; the clear button empties the state, tells the
 * caller through a separate handler and returns the focus to the input. Submitting passes no text,
 * so a caller that searches has to remember the last one reported.
 */
import {memo, useRef, useState} from 'react';
import {StyleSheet, TextInput, useWindowDimensions, View} from 'react-native';
import {Touchable} from '@/components/elements/Touchable';
import {usePressDebounce} from '@/components/hooks/usePressDebounce';
import {openKeyboard} from '@/platform/keyboard';
import {Colors, Typography} from '@/theme';
import {Icon, IconAssets} from '@/theme/IconAssets';
import {FontIcon} from './FontIcon';

type SearchBarWhiteProps = {
  /** The text to begin with. */
  searchText?: string;
  placeholder?: string;
  /**
   * Called for typing only. Clearing goes through onPressClearSearch alone, so a caller that keeps
   * a copy of the text has to empty it there as well.
   */
  onSearchTextChange?: (text: string) => void;
  onSubmitSearch?: () => void;
  onPressClearSearch?: () => void;
  onPressBack?: () => void;
};

/** The search header of the shop. It holds its own text and reports changes. */
export const SearchBarWhite = memo(function SearchBarWhite({
  searchText = '',
  placeholder = 'Nhập từ khóa tìm kiếm tại đây',
  onSearchTextChange,
  onSubmitSearch,
  onPressClearSearch,
  onPressBack,
}: SearchBarWhiteProps) {
  const {width} = useWindowDimensions();
  const input = useRef<TextInput>(null);
  // The prop is read at the first render only; a later searchText doesn't replace what the input
  // holds. To begin again with another text the caller has to remount the bar, for instance by a
  // new key.
  const [text, setText] = useState(searchText);
  // Pressing the button can take the focus from the input, so it is given back as the last step.
  // The input is drawn with and without text, so its ref is still set here.
  const clear = usePressDebounce(() => {
    setText('');
    onPressClearSearch?.();
    openKeyboard(input.current);
  });
  return (
    <View style={[styles.header, {width}]}>
      <Touchable
        aria-label="Quay lại"
        onPress={() => onPressBack?.()}
        hitSlop={6}
        style={styles.back}
      >
        <Icon source={IconAssets.arrow_left} width={18} height={18} fill={Colors.black} />
      </Touchable>
      <View style={styles.box}>
        {text ? (
          <View style={styles.space} />
        ) : (
          <FontIcon name="ic-search" color={Colors.ink400} style={styles.glass} />
        )}
        <TextInput
          ref={input}
          autoFocus
          aria-label={placeholder}
          value={text}
          placeholder={placeholder}
          placeholderTextColor="#65676B"
          autoCorrect={false}
          returnKeyType="search"
          onChangeText={newText => {
            // The state has to follow each edit, or the controlled input would fall back to its
            // old value. It also swaps the magnifying glass for a plain space and brings in the
            // clear button once there is text.
            setText(newText);
            onSearchTextChange?.(newText);
          }}
          onSubmitEditing={() => onSubmitSearch?.()}
          style={styles.input}
        />
        {text ? (
          <Touchable
            aria-label="Xoá từ khoá"
            onPress={() => clear()}
            hitSlop={10}
            style={styles.clear}
          >
            <FontIcon name="ic-close" size={20} color={Colors.ink400} />
          </Touchable>
        ) : null}
      </View>
    </View>
  );
});

/**
 * The radius of 16 is half the height of 32, which makes the back button a circle and rounds the
 * ends of the box. While there is text, the space of 14 keeps it off the rounded end, where the
 * icon and its margins did so before.
 */
const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    padding: 12,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: Colors.ink50,
  },
  back: {
    width: 32,
    height: 32,
    marginRight: 10,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#fff',
    borderRadius: 16,
  },
  box: {
    flex: 1,
    height: 32,
    flexDirection: 'row',
    alignItems: 'center',
    backgroundColor: '#F0EFEF',
    borderRadius: 16,
  },
  space: {width: 14},
  glass: {marginLeft: 10, marginRight: 8},
  input: {
    ...Typography['14r'],
    flex: 1,
    minWidth: 0,
    height: 32,
    lineHeight: 17,
    paddingVertical: 0,
    color: Colors.ink900,
    // A browser's ring is drawn unless both are set.
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
  clear: {marginHorizontal: 10},
});
