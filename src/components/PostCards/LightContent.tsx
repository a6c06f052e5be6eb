/*
 * Draws a title and paragraphs with mentions, whole or cut to a limit, and ends a cut text with
 * "Xem thêm". The helpers of `./collapse` decide what is shown and whether more is left; the
 * component only turns their answer into text nodes. When somebody listens for presses, `TapArea`
 * makes the block one touch target, but leaves the keyboard and screen readers to the link in the
 * text where there is one.
 */
import {memo, type ReactNode, useMemo, useState} from 'react';
import {
  type StyleProp,
  StyleSheet,
  Text,
  type TextProps,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import {Mentions} from '@/components/comments/mentions/Mentions';
import type {TextTag} from '@/components/comments/mentions/markup';
import {Touchable} from '@/components/elements/Touchable';
import {textLink} from '@/components/elements/Touchable/browserGaps';
import {Colors, Typography} from '@/theme';
import {collapsed, inFull} from './collapse';

type LightContentProps = {
  title?: string | null;
  /** With mention markup. */
  content?: string | null;
  showFull?: boolean;
  /** The most characters of the collapsed form; read once. */
  maxContentLength?: number;
  /** Hears of taps anywhere on the block. */
  onPress?: () => void;
  /**
   * Goes to `Mentions` for the paragraphs; the title is plain text and reports no tags.
   */
  onPressTag?: (tag: TextTag) => void;
  /** These props go to each paragraph. */
  textProps?: TextProps;
  containerStyle?: StyleProp<ViewStyle>;
  /**
   * Applies to the title and the paragraphs alike. `titleStyle` and `contentStyle` come after it
   * and win.
   */
  style?: StyleProp<TextStyle>;
  titleStyle?: StyleProp<TextStyle>;
  contentStyle?: StyleProp<TextStyle>;
  textMoreStyle?: StyleProp<TextStyle>;
  nativeID?: string;
};

/** What a post says, in full or as its beginning. */
export const LightContent = memo(function LightContent({
  title,
  content,
  showFull = false,
  maxContentLength = 300,
  onPress,
  onPressTag,
  textProps,
  containerStyle,
  style,
  titleStyle,
  contentStyle,
  textMoreStyle,
  nativeID,
}: LightContentProps) {
  // State keeps its first value, so a later change of the prop doesn't cut the text anew.
  const [limit] = useState(maxContentLength);
  const shown = useMemo(() => {
    const text = {title: title ?? '', content: content ?? ''};
    return showFull ? inFull(text, limit) : collapsed(text, limit);
  }, [title, content, limit, showFull]);
  // A text with nothing to show becomes a blank strip without a tap area, so `onPress` can't be
  // reached there.
  if (!shown.title && shown.paragraphs.length === 0) return <View style={styles.empty} />;

  // The space stands outside the inner `Text`, so it is neither styled nor pressable. Without
  // `onPress` the words still appear, but not as a link.
  const more = (
    <Text>
      {' '}
      <Text
        {...(onPress && textLink)}
        onPress={onPress && (() => onPress())}
        style={[styles.more, textMoreStyle]}
      >
        Xem thêm
      </Text>
    </Text>
  );
  // With three paragraphs this is 2, and only the paragraph at index 2 can carry the link. With
  // none it is -1, which no index equals.
  const last = shown.paragraphs.length - 1;
  const endOf = (index: number): ReactNode => (shown.hasMore && index === last ? more : null);
  return (
    <TapArea
      nativeID={nativeID}
      onPress={onPress}
      // The link in the text is enough for the keyboard and for screen readers.
      hasLink={shown.hasMoreTitle || (shown.hasMore && last >= 0)}
      style={[styles.block, containerStyle]}
    >
      {shown.title ? (
        <Text style={[styles.title, last >= 0 && styles.gap, style, titleStyle]}>
          {shown.title}
          {shown.hasMoreTitle && more}
        </Text>
      ) : null}
      {shown.paragraphs.map((paragraph, index) => (
        <Mentions
          // biome-ignore lint/suspicious/noArrayIndexKey: a paragraph is its place in the text
          key={index}
          value={paragraph}
          textProps={textProps}
          onPressTag={onPressTag}
          textStyle={[styles.text, index < last && styles.gap, style, contentStyle]}
        >
          {endOf(index)}
        </Mentions>
      ))}
    </TapArea>
  );
});

type TapAreaProps = {
  onPress?: () => void;
  hasLink: boolean;
  nativeID?: string;
  style: StyleProp<ViewStyle>;
  children: ReactNode;
};

/**
 * `children` travel inside `view`, so both branches draw the same content.
 */
function TapArea({onPress, hasLink, ...view}: TapAreaProps) {
  if (!onPress) return <View {...view} />;
  // Spread after `role="link"`, so its role wins. Touches still work; only focus and the
  // accessibility node are taken away, which keeps the same action from being offered twice.
  const access = hasLink ? ({role: 'none', accessible: false, tabIndex: -1} as const) : null;
  // Not a button: those hide the links inside them from screen readers.
  return <Touchable role="link" {...view} {...access} onPress={() => onPress()} />;
}

const styles = StyleSheet.create({
  empty: {height: 16},
  block: {paddingHorizontal: 16, paddingVertical: 8},
  title: {...Typography['16m'], color: Colors.ink900},
  text: {...Typography['16r'], color: Colors.ink900},
  gap: {marginBottom: 8},
  more: {...Typography['16r'], color: Colors.primaryA500},
});
