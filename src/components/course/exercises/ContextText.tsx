/*
 * Shows a text in a tinted box, either at a fixed height with scrolling inside or as tall as the
 * text itself. An empty text draws no box.
 */
import {memo} from 'react';
import {
  ScrollView,
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import {Colors, Typography} from '@/theme';
import {scale} from '@/utils/scaling';
import {isNullOrEmpty} from '@/utils/validators';

type ContextTextProps = {
  content?: string | null;
  containerStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  /** Otherwise the box grows with its text. */
  scrollable?: boolean;
};

/** A text to read before answering. */
export const ContextText = memo(function ContextText({
  content,
  containerStyle,
  textStyle,
  scrollable = true,
}: ContextTextProps) {
  if (isNullOrEmpty(content)) return null;
  // Built once, because both layouts hold the same text.
  const text = <Text style={[styles.text, textStyle]}>{content}</Text>;
  // The fixed height applies only when scrolling, and the caller's style comes last, so it can
  // override it. Nested scrolling lets the text move on Android inside a page that scrolls too.
  return (
    <View style={[styles.box, scrollable && styles.low, containerStyle]}>
      {scrollable ? (
        <ScrollView nestedScrollEnabled bounces={false} overScrollMode="never">
          {text}
        </ScrollView>
      ) : (
        text
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  box: {
    marginHorizontal: 16,
    marginBottom: 24,
    borderRadius: 6,
    backgroundColor: Colors.black200,
  },
  low: {height: scale(176)},
  text: {...Typography['14r'], margin: 16, color: Colors.ink900},
});
