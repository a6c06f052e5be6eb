/*
 * Shows a fixed strip of promises, each with an icon, a title and a line of text, side by side in
 * equal shares of the width.
 */
import {memo} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import {Picture} from '@/components/images/Picture';
import {Colors, Typography} from '@/theme';
import {scale} from '@/utils/scaling';

/**
 * Titles serve as React keys, so they must differ. The pictures need literal `require` paths,
 * because the bundler resolves them at build time. A further entry narrows the others, as the
 * strip does not wrap.
 */
const PROMISES = [
  {
    picture: require('@assets/imgs/ecommerce/ic_guarantee.webp'),
    title: 'Vemalo đảm bảo',
    text: '100% chính hãng',
  },
  {
    picture: require('@assets/imgs/ecommerce/ic_refund.webp'),
    title: 'Hoàn tiền 100%',
    text: 'Nếu là hàng giả',
  },
];

/** What the shop promises about its goods. */
export const Guarantee = memo(function Guarantee() {
  return (
    <View style={styles.strip}>
      {PROMISES.map(({picture, title, text}) => (
        <View key={title} style={styles.promise}>
          <Picture source={picture} style={styles.picture} />
          <View style={styles.texts}>
            <Text style={styles.title}>{title}</Text>
            <Text style={styles.text}>{text}</Text>
          </View>
        </View>
      ))}
    </View>
  );
});

/**
 * `texts` may shrink, so long words wrap beside the icon instead of pushing it out. The title's
 * size is capped at 14 and follows `scale` only below that.
 */
const styles = StyleSheet.create({
  strip: {
    flexDirection: 'row',
    minHeight: 71,
    gap: 4,
    paddingHorizontal: 4,
    marginTop: 8,
    marginHorizontal: 8,
    borderRadius: 8,
    backgroundColor: Colors.white500,
  },
  promise: {flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 6},
  texts: {flexShrink: 1},
  picture: {width: 30, height: 30},
  title: {...Typography['14m'], fontSize: Math.min(scale(14), 14), color: Colors.ink900},
  text: {...Typography['12r'], color: Colors.ink400},
});
