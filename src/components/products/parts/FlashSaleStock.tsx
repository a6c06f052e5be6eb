/*
 * Draws a bar filled by the share of a flash sale that is sold, with the number of pieces left
 * written over it.
 */
import {LinearGradient} from 'expo-linear-gradient';
import {memo} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import {Colors, Typography} from '@/theme';

type FlashSaleStockProps = {productNumberBuy?: number | null; productTotal?: number | null};

/** How much of what a flash sale offers is sold. Nothing shows before the first piece is. */
export const FlashSaleStock = memo(function FlashSaleStock(props: FlashSaleStockProps) {
  const sold = props.productNumberBuy ?? 0;
  const offered = props.productTotal ?? 0;
  // The division below needs an offer above zero. The negated test also turns away NaN, which
  // `sold <= 0` would let through.
  if (!(sold > 0 && offered > 0)) return null;
  return (
    <View style={styles.track}>
      <LinearGradient
        colors={[Colors.yellow100, Colors.orange400]}
        start={{x: 0, y: 0}}
        end={{x: 1, y: 0}}
        style={[styles.fill, {width: `${(sold * 100) / offered}%`}]}
      />
      <Text style={styles.text}>
        {offered > sold ? `Chỉ còn ${offered - sold} sp` : 'Hết hàng'}
      </Text>
    </View>
  );
});

/**
 * 30 of 40 sold fills 75% and leaves 10. 41 of 40 would give 102.5%, which the track's `overflow`
 * clips.
 */
const styles = StyleSheet.create({
  track: {
    height: 16,
    marginTop: 6,
    justifyContent: 'center',
    borderRadius: 8,
    overflow: 'hidden',
    backgroundColor: Colors.ink50,
  },
  fill: {position: 'absolute', top: 0, bottom: 0, left: 0, borderRadius: 8},
  text: {...Typography['10b'], paddingHorizontal: 8, color: Colors.ink900},
});
