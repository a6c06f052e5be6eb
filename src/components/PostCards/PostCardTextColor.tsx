import {memo, useState} from 'react';
import {processColor, StyleSheet, Text, View} from 'react-native';
import {Mentions} from '@/components/comments/mentions/Mentions';
import {readableText, type TextTag} from '@/components/comments/mentions/markup';
import {Constants, Fonts} from '@/theme';
import {anyPostCardColor} from '@/theme/postCardColors';
import {firstOf} from '@/utils/texts';

const SHOWN = 150;
const SHORT = 90;
const SIZES = Constants.isIOS ? {short: 32, long: 26} : {short: 30, long: 24};

type PostCardTextColorProps = {
  /** With mention markup. */
  data?: string;
  /** By default one of the feed's, at random. */
  color?: string;
  /** Hears of taps on mentions. With it the links are live too, and the whole text shows. */
  onPressTag?: (tag: TextTag) => void;
};

/** A post that holds nothing but text, written large on a colour. */
export const PostCardTextColor = memo(function PostCardTextColor({
  data = '',
  color,
  onPressTag,
}: PostCardTextColorProps) {
  const text = readableText(data);
  const [own] = useState(anyPostCardColor);
  const background = color || own;
  const ink = isDark(background) ? '#ffffff' : '#000000';
  const fontSize = text.length > SHORT ? SIZES.long : SIZES.short;
  const textStyle = [styles.text, {fontSize, lineHeight: fontSize * 1.25, color: ink}];
  return (
    <View style={[styles.box, {backgroundColor: background}]}>
      {onPressTag ? (
        <Mentions
          value={data}
          onPressTag={onPressTag}
          textStyle={textStyle}
          textMentionsStyle={[styles.live, {color: ink}]}
        />
      ) : (
        <Text style={textStyle}>
          {firstOf(text, SHOWN)}
          {text.length > SHOWN && (
            <Text style={[styles.more, {color: ink + SHADED}]}>...Xem Thêm</Text>
          )}
        </Text>
      )}
    </View>
  );
});

function isDark(color?: string): boolean {
  const argb = Number(processColor(color));
  const part = (shift: number) => (argb >> shift) & 255;
  return (299 * part(16) + 587 * part(8) + 114 * part(0)) / 1000 < 128;
}

/** 65 % opacity, which a text inside another one takes only as part of its colour. */
const SHADED = 'A6';

const styles = StyleSheet.create({
  box: {
    width: Constants.windowWidth,
    // Large system fonts may need more.
    minHeight: (Constants.windowWidth * 16) / 23,
    justifyContent: 'center',
    paddingHorizontal: 20,
    paddingVertical: 8,
  },
  text: {...Fonts.fontBold, textAlign: 'center'},
  live: {textDecorationLine: 'underline'},
  more: {fontSize: 26, lineHeight: 32},
});
