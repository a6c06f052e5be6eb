import {memo, useState} from 'react';
import {processColor, StyleSheet, Text, View} from 'react-native';
import {Constants, Fonts} from '@/theme';
import {anyPostCardColor} from '@/theme/postCardColors';
import {firstOf} from './cardText';

const SHOWN = 150;
const SHORT = 90;
const SIZES = Constants.isIOS ? {short: 32, long: 26} : {short: 30, long: 24};

type PostCardTextColorProps = {
  data?: string;
  /** By default one of the feed's, at random. */
  color?: string;
};

/** A post that holds nothing but text, written large on a colour. */
export const PostCardTextColor = memo(function PostCardTextColor({
  data = '',
  color,
}: PostCardTextColorProps) {
  const [own] = useState(anyPostCardColor);
  const background = color || own;
  const ink = isDark(background) ? '#ffffff' : '#000000';
  const fontSize = data.length > SHORT ? SIZES.long : SIZES.short;
  return (
    <View style={[styles.box, {backgroundColor: background}]}>
      <Text style={[styles.text, {fontSize, lineHeight: fontSize * 1.25, color: ink}]}>
        {firstOf(data, SHOWN)}
        {data.length > SHOWN && (
          <Text style={[styles.more, {color: ink + SHADED}]}>...Xem Thêm</Text>
        )}
      </Text>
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
  more: {fontSize: 26, lineHeight: 32},
});
