/*
 * Lays out one category as a heading and a horizontal list of coupon cards. A tap on a card opens
 * that coupon's detail with the status "exchangeable", which the card sets itself and doesn't read
 * from the record. The whole row is memoized, so it renders again only when it is given another
 * category object.
 */
import {memo} from 'react';
import {FlatList, StyleSheet, Text, View} from 'react-native';
import type {CommunityCouponRecord, ExchangeCategory} from '@/api/loyalty/records';
import {listOf} from '@/api/records';
import {TapArea} from '@/components/elements/TapArea';
import {Thumbnail} from '@/components/images/Thumbnail';
import {Colors, Typography, theme} from '@/theme';
import {scale} from '@/utils/scaling';
import {CARD_SHADOW, gapOf, quietList} from '../shared/look';
import {openCouponDetail} from '../shared/open';

/**
 * Used for both the card and its picture, so the picture fills the card from edge to edge.
 */
const CARD_WIDTH = scale(152);
const Gap = gapOf(8);

/**
 * A coupon without a price shows a dash, while a price of 0 is shown as 0. A missing id is passed
 * on as 0.
 */
const PointExchangeItem = ({data: {id, image, name, point}}: {data: CommunityCouponRecord}) => (
  <TapArea
    activeOpacity={0.85}
    onPress={() => openCouponDetail({couponId: id ?? 0, status: 'exchangeable'})}
    style={styles.card}
  >
    <Thumbnail uri={image} size={CARD_WIDTH} />
    <View style={styles.texts}>
      <Text numberOfLines={2} style={styles.name}>
        {name}
      </Text>
      <Text style={styles.unit}>
        <Text style={styles.price}>{point ?? '—'}</Text> điểm
      </Text>
    </View>
  </TapArea>
);

/** A heading over a row of coupons that scrolls sideways. */
export const PointExchangeCategory = memo(function PointExchangeCategory({
  data,
}: {
  data: ExchangeCategory;
}) {
  // The ids serve as keys, so they must differ within one category. The row's side padding belongs
  // to the content and not to the list, which lets cards scroll up to the screen's edge, and its
  // vertical padding leaves the shadows 8 points of room.
  return (
    <View>
      <Text role="heading" style={styles.heading}>
        {data.name}
      </Text>
      <FlatList
        {...quietList}
        horizontal
        data={listOf(data.coupons)}
        keyExtractor={({id}) => String(id)}
        renderItem={({item}) => <PointExchangeItem data={item} />}
        ItemSeparatorComponent={Gap}
        initialNumToRender={4}
        maxToRenderPerBatch={8}
        updateCellsBatchingPeriod={10}
        contentContainerStyle={styles.row}
      />
    </View>
  );
});

/**
 * The name's minimum height reserves space for two lines, so prices line up across cards whether a
 * name takes one line or two.
 */
const styles = StyleSheet.create({
  heading: {...Typography['14m'], paddingHorizontal: 16, color: Colors.ink900},
  row: {paddingHorizontal: 16, paddingVertical: 8},
  card: {
    width: CARD_WIDTH,
    borderRadius: 8,
    backgroundColor: Colors.white500,
    boxShadow: CARD_SHADOW,
  },
  texts: {gap: 4, padding: 8},
  name: {...Typography['14b'], minHeight: 42, color: Colors.ink900},
  unit: {...Typography['14r'], color: theme.SECONDARY_TEXT_COLOR},
  price: {...Typography['14b'], color: theme.PRIMARY_COLOR},
});
