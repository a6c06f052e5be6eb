// How a product was rated: the mean, the share of each star, and the way to rate it too.
import {useQueryClient} from '@tanstack/react-query';
import {memo, useState} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import {reviewKeys} from '@/api/reviews/queries';
import type {ProductRecord, RatingSummary} from '@/api/shop/records';
import {Button} from '@/components/elements/Button';
import {FontIcon} from '@/components/elements/FontIcon';
import {isLogin, requireLogin} from '@/navigation/guards';
import {Colors, Typography, theme} from '@/theme';
import {formatNumberInSingleLetterNotation} from '@/utils/numbers';
import {isNullOrEmpty} from '@/utils/validators';
import {openAllReviews, openWriteReview} from './openReviews';
import {meanText, ratingCountOf} from './ratings';
import {StarRatingReview} from './StarRatingReview';

type ProductRatesProps = {
  ratingData?: RatingSummary | null;
  productData?: ProductRecord | null;
  /** Hears that the user has just written a review. */
  callback?: () => void;
  /** The number of ratings leads nowhere. */
  disabled?: boolean;
  /** Anything but "default" names the raters students; with null there is no title. */
  screen?: string | null;
};

const STARS = ['5', '4', '3', '2', '1'];

export const ProductRates = memo(function ProductRates({
  ratingData,
  productData,
  callback,
  disabled = false,
  screen = 'default',
}: ProductRatesProps) {
  const client = useQueryClient();
  const [hasReviewed, setHasReviewed] = useState(false);
  if (isNullOrEmpty(ratingData?.detail)) return null;
  const average = ratingData?.average ?? 0;
  const total = ratingCountOf(ratingData);

  function onReviewSuccess() {
    // The page below may offer it, too.
    for (const keyOf of [reviewKeys.rating, reviewKeys.rates])
      client.setQueryData<RatingSummary>(
        keyOf(productData?.id),
        rates => rates && {...rates, isShowBoxReview: false},
      );
    callback?.();
    setHasReviewed(true);
  }

  return (
    <View style={styles.block}>
      {screen !== null && (
        <Text role="heading" style={styles.title}>
          {screen === 'default' ? ' Khách hàng nhận xét' : ' Đánh giá của học viên'}
        </Text>
      )}
      <View style={styles.columns}>
        <View style={styles.mean}>
          <Text style={styles.average}>{meanText(ratingData)}</Text>
          <StarRatingReview rate={average} />
          <Button
            label={`${total} đánh giá`}
            disabled={disabled}
            onPress={() => openAllReviews(productData)}
            labelStyle={styles.link}
          />
        </View>
        <View style={styles.histogram}>
          {STARS.map(star => (
            <RatioItem
              key={star}
              title={star}
              number={Number(ratingData?.detail?.[star]) || 0}
              maxNumber={total}
            />
          ))}
        </View>
      </View>
      {ratingData?.isShowBoxReview && !hasReviewed && isLogin() && (
        <>
          <Text style={styles.prompt}>
            (Viết chia sẻ hữu ích để các mẹ khác có thể tham khảo và áp dụng)
          </Text>
          <Button
            label="Viết đánh giá"
            onPress={() => requireLogin(() => openWriteReview(productData, onReviewSuccess))}
            style={styles.write}
            labelStyle={styles.writeText}
          />
        </>
      )}
    </View>
  );
});

function RatioItem({title, number, maxNumber}: {title: string; number: number; maxNumber: number}) {
  const share = number / maxNumber <= 1 ? number / maxNumber : 0;
  return (
    <View role="img" aria-label={`${title} sao: ${number}`} style={styles.ratio}>
      <Text style={styles.figure}>{title}</Text>
      <FontIcon name="ic-star" size={12} color={theme.STAR_COLOR} />
      <View style={styles.bar}>
        <View style={[styles.filled, {width: `${share * 100}%`}]} />
      </View>
      <Text numberOfLines={1} style={[styles.figure, styles.count]}>
        {formatNumberInSingleLetterNotation(number)}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  block: {gap: 12, padding: 12, backgroundColor: Colors.white500},
  title: {...Typography['16m'], color: Colors.ink900},
  columns: {flexDirection: 'row', alignItems: 'center', gap: 12},
  mean: {minWidth: 112, alignItems: 'center', gap: 4},
  average: {...Typography['32b'], color: Colors.ink900},
  link: {...Typography['14r'], color: Colors.primaryA500},
  histogram: {flex: 1, gap: 4},
  ratio: {flexDirection: 'row', alignItems: 'center', gap: 4},
  figure: {...Typography['12r'], color: Colors.ink400},
  count: {width: 34, textAlign: 'right'},
  bar: {flex: 1, height: 6, borderRadius: 3, overflow: 'hidden', backgroundColor: Colors.ink50},
  filled: {height: 6, borderRadius: 3, backgroundColor: theme.STAR_COLOR},
  prompt: {...Typography['12r'], textAlign: 'center', color: Colors.ink400},
  write: {height: 40, borderWidth: 1, borderRadius: 8, borderColor: Colors.primaryA500},
  writeText: {...Typography['14m'], color: Colors.primaryA500},
});
