/*
 * Fills a page with a title and a line of text where content is gone, and offers a way back if the
 * caller passes one. The same `onPressBack` serves the button on the page and `useBackKey`.
 */
import {type StyleProp, StyleSheet, Text, type TextStyle, View, type ViewStyle} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {FontIcon} from '@/components/elements/FontIcon';
import {Touchable} from '@/components/elements/Touchable';
import {useBackKey} from '@/components/hooks/useBackKey';
import {usePressDebounce} from '@/components/hooks/usePressDebounce';
import {textBold, textPrimary, theme} from '@/theme';

type DeletedProps = {
  /**
   * The two texts fall back one by one: a caller that passes only `title` still gets the default
   * `content`, which speaks of a post.
   */
  title?: string;
  content?: string;
  /** Adds the way back. */
  onPressBack?: () => void;
  containerStyle?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
  contentStyle?: StyleProp<TextStyle>;
};

/** For `Deleted` in place of a post that the user has hidden, or whose writer she has blocked. */
export const HIDDEN_POST = {
  title: 'Bài viết đã được ẩn',
  content: 'Mẹ sẽ không thấy bài viết này nữa!',
};

/** The page in place of content that no longer exists. */
export function Deleted({
  title = 'Không tìm thấy nội dung bài viết',
  content = 'Bài viết không tồn tại hoặc đã bị xoá!',
  onPressBack,
  containerStyle,
  titleStyle,
  contentStyle,
}: DeletedProps) {
  // Both hooks run even without `onPressBack`, since hooks can't be called conditionally; only the
  // button depends on it. The button gets the debounced form, the back key the handler itself.
  const goBack = usePressDebounce(onPressBack);
  useBackKey(onPressBack);
  // The page pads itself by the insets. `containerStyle` comes later in the array, so a
  // `paddingTop` in it replaces the inset.
  const {top, bottom} = useSafeAreaInsets();
  return (
    <View style={[styles.page, {paddingTop: top, paddingBottom: bottom}, containerStyle]}>
      {onPressBack ? (
        <Touchable onPress={() => goBack()} style={styles.back}>
          <FontIcon name="ic-chevron-left" color={theme.PRIMARY_COLOR} />
          <Text style={styles.backText}>Quay lại</Text>
        </Touchable>
      ) : null}
      <View style={styles.message}>
        <Text style={[styles.title, titleStyle]}>{title}</Text>
        <Text style={[styles.content, contentStyle]}>{content}</Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: {flex: 1},
  back: {flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', marginLeft: 12},
  backText: {...textPrimary, color: theme.PRIMARY_COLOR, marginLeft: 8, marginVertical: 24},
  message: {alignItems: 'center', marginTop: 24, paddingHorizontal: 16},
  title: {...textBold, textAlign: 'center'},
  content: {...textPrimary, textAlign: 'center'},
});
