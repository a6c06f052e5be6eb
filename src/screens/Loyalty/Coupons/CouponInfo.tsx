/*
 * Shows a coupon's picture, price, name and description in one scrolling column. Each of these
 * fields may be missing: without a link the picture and its border are left out, and an unknown
 * price becomes a dash.
 */
import {ScrollView, StyleSheet, Text, View} from 'react-native';
import type {CommunityCouponRecord} from '@/api/loyalty/records';
import {Picture} from '@/components/images/Picture';
import {borderBottom, Colors, Typography} from '@/theme';
import {Dimens} from '@/utils/scaling';
import {isLink} from '@/utils/validators';
import {ACCENT, quietList} from '../shared/look';
import {RewardText} from '../shared/RewardText';

type CouponInfoProps = {
  couponInfo: Partial<CommunityCouponRecord>;
  /** An owned coupon costs nothing any more. */
  showsPrice: boolean;
};

/**
 * `??` replaces only null and undefined, so a coupon for 0 points shows "0 điểm" and not the dash.
 */
export const CouponInfo = ({
  couponInfo: {image, point, name, desc},
  showsPrice,
}: CouponInfoProps) => (
  <ScrollView {...quietList}>
    {isLink(image) && (
      <View style={borderBottom}>
        <Picture source={{uri: image}} style={styles.picture} />
      </View>
    )}
    <View style={styles.head}>
      {showsPrice && <Text style={styles.price}>{point ?? '—'} điểm</Text>}
      <Text role="heading" style={styles.name}>
        {name}
      </Text>
    </View>
    <RewardText text={desc} />
  </ScrollView>
);

/**
 * The picture is a square of `Dimens.width`, read once when the module loads; a later change of
 * the window doesn't resize it.
 */
const styles = StyleSheet.create({
  picture: {width: Dimens.width, height: Dimens.width},
  head: {gap: 4, padding: 16, paddingBottom: 8},
  price: {...Typography['20b'], color: ACCENT},
  name: {...Typography['16m'], color: Colors.ink900},
});
