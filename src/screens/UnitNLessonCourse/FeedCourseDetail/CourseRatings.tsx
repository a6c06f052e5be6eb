/*
 * Shows what students think of a product, in one box fed by two separate queries on the same
 * productId: a summary and a list of reviews. Each half is drawn on its own data, so one can
 * appear without the other. The product itself is looked up only to be handed to the rates and to
 * the button that opens all reviews.
 */
import {StyleSheet, Text, View} from 'react-native';
import {useAllReviewsSummary, useProductReviews} from '@/api/reviews/queries';
import {box} from '@/components/course/courseShowcase/box';
import {Button} from '@/components/elements/Button';
import {openAllReviews, REVIEWS_TITLE} from '@/components/products/reviews/openReviews';
import {ProductRates} from '@/components/products/reviews/ProductRates';
import {ReviewList} from '@/components/products/reviews/ReviewList';
import {allReviewsLabel} from '@/components/products/reviews/ratings';
import {REVIEW_TRAITS} from '@/components/products/reviews/reviewTraits';
import {useProduct} from '@/components/products/useProduct';
import {Colors, Typography} from '@/theme';
import {isNullOrEmpty} from '@/utils/validators';

/** How students rate the shop's product that sells the course. */
export function CourseRatings({productId}: {productId?: number | null}) {
  const {product} = useProduct(productId);
  const summary = useAllReviewsSummary(productId).data;
  // Until the query has data this is an empty list, so the length checks below need no null case.
  const reviews = useProductReviews(productId).data ?? [];
  // With neither a summary nor a review there is no box at all, which also covers the time before
  // the first answer. A summary with an empty detail still passes and gets the plain heading in
  // place of the rates.
  if (!summary && reviews.length === 0) return null;

  return (
    <View style={[box.frame, styles.frame]}>
      {isNullOrEmpty(summary?.detail) ? (
        <Text role="heading" style={[box.title, styles.title]}>
          Đánh giá của học viên
        </Text>
      ) : (
        <ProductRates ratingData={summary} productData={product} screen="course" />
      )}
      {reviews.length > 0 && (
        <View>
          <ReviewList reviews={reviews} listName={REVIEWS_TITLE} analyticsTraits={REVIEW_TRAITS} />
          <Button
            label={allReviewsLabel(summary)}
            labelStyle={styles.link}
            onPress={() => openAllReviews(product)}
            style={styles.all}
          />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: {gap: 0, paddingVertical: 4},
  title: {marginVertical: 12},
  all: {height: 44},
  link: {...Typography['14m'], color: Colors.primaryA500},
});
