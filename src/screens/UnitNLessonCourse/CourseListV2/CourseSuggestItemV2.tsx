/*
 * Draws one course of the catalogue: picture, name, rating, number of learners, and at the bottom
 * either a call to action or a mark that the user is registered. The whole card is one tap area,
 * and the tap hands the record to the shared function for opening catalogue rows.
 */
import {memo} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import type {CourseCategoryProductRecord} from '@/api/courses/records';
import {TapArea} from '@/components/elements/TapArea';
import {Image} from '@/components/images/Image';
import {ProductStarEvent} from '@/components/products/parts/ProductStarEvent';
import {PRACTICE_COURSE_STATUS} from '@/config/constants/courses';
import {Colors, Typography} from '@/theme';
import {IconAssets} from '@/theme/IconAssets';
import {formatNumber} from '@/utils/numbers';
import {card} from '../card';
import {openCatalogueRow} from './openCatalogueRow';

/**
 * Memoised on the record, so when another page is added, cards whose record object is unchanged
 * are not drawn again.
 */
export const CourseSuggestItemV2 = memo(function CourseSuggestItemV2({
  data,
}: {
  data: CourseCategoryProductRecord;
}) {
  // Missing votes and learner counts are shown as 0. The call to action, whose words come from the
  // record, appears just for the status none; other values show the registered mark.
  return (
    <TapArea onPress={() => openCatalogueRow(data)} style={card.frame}>
      <Image source={data.courseImage || undefined} style={card.picture} />
      <View style={card.body}>
        <Text numberOfLines={2} style={card.name}>
          {data.courseName}
        </Text>
        <ProductStarEvent
          productVoteTotal={data.productVoteTotal ?? 0}
          productVoteCount={data.productVoteCount ?? 0}
          starSize={16}
        />
        <View style={styles.line}>
          <IconAssets.user_filled width={12} height={12} fill={Colors.ink400} />
          <Text style={card.note}>{`${formatNumber(data.productBuyed ?? 0, 3)} Mẹ đang học`}</Text>
        </View>
        {data.courseStatus === PRACTICE_COURSE_STATUS.none ? (
          <Text style={card.action}>{data.productCategoryCTA}</Text>
        ) : (
          <View style={[styles.line, styles.registered]}>
            <IconAssets.check width={14} height={14} fill={Colors.primaryA500} />
            <Text style={styles.registeredLabel}>{'Đã đăng ký '}</Text>
          </View>
        )}
      </View>
    </TapArea>
  );
});

/**
 * The automatic top margin takes the free height above the registered mark and so moves it to the
 * bottom of the card.
 */
const styles = StyleSheet.create({
  line: {flexDirection: 'row', alignItems: 'center', gap: 4},
  registered: {alignSelf: 'flex-end', marginTop: 'auto'},
  registeredLabel: {...Typography['12m'], color: Colors.primaryA500},
});
