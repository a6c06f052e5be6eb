/*
 * Draws a search header whose text lives with the caller: searchText comes in, typing goes out
 * through onSearchTextChange, and the new text has to come back as a prop. The outer component
 * keeps just the input's ref and the focus timer, and hands the rest to a memoised Header that
 * draws the row. With a topic, even one without a name, or with editable set to false, a line of
 * text stands in place of the input; the ref is then empty and the timer focuses nothing.
 */
import {memo, type RefObject, useEffect, useRef} from 'react';
import {
  type StyleProp,
  StyleSheet,
  Text,
  TextInput,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import {Touchable} from '@/components/elements/Touchable';
import {usePressDebounce} from '@/components/hooks/usePressDebounce';
import {Colors, Typography} from '@/theme';
import {isNarrow} from '@/utils/scaling';
import {FontIcon} from './FontIcon';

type SearchBarV2Props = {
  /**
   * The input is controlled, so what is typed stays only if the caller hands it back here. An
   * empty text hides the clear button.
   */
  searchText: string;
  placeholder?: string;
  /** Without it the text is there to be read, and a tap on it goes back. */
  editable?: boolean;
  /** Focuses the input once the screen has slid in. */
  autoFocus?: boolean;
  /** The topic that the search is made in. Its text can't be edited. */
  searchTopic?: {name?: string} | null;
  /**
   * Header compares this function, so one made anew at each render of the caller redraws the bar
   * each time.
   */
  onSearchTextChange?: (text: string) => void;
  onSubmitSearch?: () => void;
  /**
   * The bar doesn't empty the text itself: this handler has to make the caller pass an empty
   * searchText. The button shows for a non-empty text even when no handler is given.
   */
  onPressClearSearch?: () => void;
  /** Adds the button "Hủy". */
  onPressBack?: () => void;
  containerStyle?: StyleProp<ViewStyle>;
  searchBoxStyle?: StyleProp<ViewStyle>;
};

/** A search header that its caller drives; it holds no text of its own. */
export function SearchBarV2(props: SearchBarV2Props) {
  const input = useRef<TextInput>(null);
  // The effect runs again only when autoFocus changes, so typing never restarts the wait. The
  // cleanup drops a timer that is still pending when the bar goes away within the 600 ms.
  useEffect(() => {
    if (!props.autoFocus) return;
    const timer = setTimeout(() => input.current?.focus(), 600);
    return () => clearTimeout(timer);
  }, [props.autoFocus]);
  // The ref goes down as a plain prop. It is the same object at every render, so isUnchanged has
  // no need to compare it.
  return <Header {...props} input={input} />;
}

type HeaderProps = SearchBarV2Props & {input: RefObject<TextInput | null>};

// Its other inputs are read when one of these changes.
const isUnchanged = (previous: HeaderProps, next: HeaderProps) =>
  previous.searchText === next.searchText &&
  previous.onSubmitSearch === next.onSubmitSearch &&
  previous.onSearchTextChange === next.onSearchTextChange;

const Header = memo(function Header({
  input,
  searchText,
  placeholder = 'Tìm kiếm...',
  editable = true,
  searchTopic,
  onSearchTextChange,
  onSubmitSearch,
  onPressClearSearch,
  onPressBack,
  containerStyle,
  searchBoxStyle,
}: HeaderProps) {
  // This hook redraws Header when the window is resized or turned, even if isUnchanged finds the
  // props equal.
  const {width} = useWindowDimensions();
  const clear = usePressDebounce(onPressClearSearch);
  // One debounced function serves both the line of text and the button "Hủy". The arrow functions
  // around it keep the press event from being passed on as an argument.
  const goBack = usePressDebounce(onPressBack);
  return (
    <View style={[styles.header, !onPressBack && styles.withoutBack, {width}, containerStyle]}>
      <View style={[styles.box, searchBoxStyle]}>
        <FontIcon name="ic-search" color={Colors.ink400} style={styles.glass} />
        {editable && !searchTopic ? (
          <TextInput
            ref={input}
            aria-label={placeholder}
            value={searchText}
            placeholder={placeholder}
            placeholderTextColor={Colors.ink400}
            autoCorrect={false}
            returnKeyType="search"
            onChangeText={onSearchTextChange}
            onSubmitEditing={() => onSubmitSearch?.()}
            style={styles.input}
          />
        ) : (
          <Text numberOfLines={1} onPress={() => goBack()} style={styles.line}>
            {searchText}
            {searchTopic?.name && <Text style={styles.topic}> trong {searchTopic.name}</Text>}
          </Text>
        )}
        {searchText ? (
          <Touchable
            aria-label="Xoá từ khoá"
            onPress={() => clear()}
            hitSlop={12}
            style={styles.clear}
          >
            <FontIcon name="ic-close" size={16} color={Colors.white500} />
          </Touchable>
        ) : null}
      </View>
      {onPressBack ? (
        <Touchable onPress={() => goBack()} hitSlop={{top: 12, bottom: 12}}>
          <Text style={styles.back}>Hủy</Text>
        </Touchable>
      ) : null}
    </View>
  );
}, isUnchanged);

/**
 * The box is 40 high with 8 above and below, so the row takes 56 plus its border of 1. Without the
 * back button withoutBack adds the 12 on the right that the button's own margin gives otherwise.
 * The input's text size is picked once, when the module loads, and doesn't follow a later change
 * of the window.
 */
const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingLeft: 12,
    backgroundColor: Colors.white500,
    borderBottomWidth: 1,
    borderBottomColor: Colors.black200,
  },
  withoutBack: {paddingRight: 12},
  box: {
    flex: 1,
    height: 40,
    marginVertical: 8,
    flexDirection: 'row',
    alignItems: 'center',
    backgroundColor: Colors.ink50,
    borderRadius: 20,
  },
  glass: {marginLeft: 12, marginRight: 8},
  input: {
    // A narrow phone would cut the longer placeholders off.
    ...Typography[isNarrow ? '14r' : '16r'],
    flex: 1,
    minWidth: 0,
    height: '100%',
    maxHeight: 38,
    padding: 0,
    color: Colors.ink900,
    // A browser's ring is drawn unless both are set.
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
  line: {...Typography['16r'], flex: 1, paddingVertical: 8, color: Colors.ink900},
  topic: {color: Colors.ink400},
  clear: {
    width: 20,
    height: 20,
    marginHorizontal: 12,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.ink400,
    borderRadius: 10,
  },
  back: {...Typography['16r'], color: Colors.ink900, marginHorizontal: 12},
});
