/*
 * Draws a fixed strip of three cells, each an icon beside a text of two lines, from a constant
 * table.
 */
import {memo} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import {FontIcon} from '@/components/elements/FontIcon';
import {Colors, Typography, theme} from '@/theme';

const GREEN = '#0A9528';
/**
 * The widths add up to 100%, so another promise means sharing them out again. Each icon is also
 * the React key and must differ from the others. `as const` keeps the percentages as literal
 * types, since a plain string does not fit a style's `width`.
 */
const PROMISES = [
  {icon: 'ic-likehand', text: '100%\nchính hãng', width: '30%'},
  {icon: 'ic-tranport', text: 'Giao hàng nhanh\ntoàn quốc', width: '40%'},
  {icon: 'ic-reload', text: 'Đổi trả\nlinh hoạt', width: '30%'},
] as const;

/** Three promises of the shop in one strip. */
export const HomePolicy = memo(function HomePolicy() {
  return (
    <View style={styles.strip}>
      {PROMISES.map(({icon, text, width}, index) => (
        <View key={icon} style={[styles.cell, {width}, index > 0 && styles.divided]}>
          <FontIcon name={icon} size={20} color={GREEN} />
          <Text numberOfLines={2} style={styles.text}>
            {text}
          </Text>
        </View>
      ))}
    </View>
  );
});

/**
 * `divided` goes to the cells after the first, which gives two lines between three cells.
 */
const styles = StyleSheet.create({
  strip: {
    flexDirection: 'row',
    width: '100%',
    marginBottom: 8,
    paddingVertical: 8,
    backgroundColor: Colors.white500,
  },
  cell: {flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 6},
  divided: {borderLeftWidth: 1, borderLeftColor: theme.BACKGROUND_COLOR},
  text: {...Typography['12r'], textAlign: 'center', color: GREEN},
});
