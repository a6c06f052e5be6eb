/*
 * Reads the product, its rating summary and its reviews by one product id, and draws each part
 * once its own data is there. A part whose data is missing is left out and doesn't hold back the
 * others.
 */
import {StyleSheet, View} from 'react-native';
import {useProductRates, useProductReviews} from '@/api/reviews/queries';
import {ButtonSeeMore} from '@/components/products/parts/ButtonSeeMore';
import {openAllReviews, REVIEWS_TITLE} from '@/components/products/reviews/openReviews';
import {ProductRates} from '@/components/products/reviews/ProductRates';
import {ReviewList} from '@/components/products/reviews/ReviewList';
import {allReviewsLabel, ratingCountOf} from '@/components/products/reviews/ratings';
import {REVIEW_TRAITS} from '@/components/products/reviews/reviewTraits';
import {useProduct} from '@/components/products/useProduct';
import {Colors} from '@/theme';

/** No more than these have all their reviews here. */
const FEW = 2;

/** How students rate the shop's product that sells the course. */
export function CourseReviews({productId}: {productId: number}) {
  const {product} = useProduct(productId);
  const summary = useProductRates(productId).data;
  // No data yet counts as no reviews, which leaves the list out.
  const reviews = useProductReviews(productId).data ?? [];
  // The button to all reviews needs more than FEW ratings, so 2 show none and 3 do. It also waits
  // for the product, which openAllReviews takes.
  return (
    <View style={styles.block}>
      {summary && <ProductRates ratingData={summary} productData={product} screen="v2" />}
      {reviews.length > 0 && (
        <ReviewList reviews={reviews} listName={REVIEWS_TITLE} analyticsTraits={REVIEW_TRAITS} />
      )}
      {ratingCountOf(summary) > FEW && product && (
        <ButtonSeeMore
          label={allReviewsLabel(summary)}
          onPressSeeMore={() => openAllReviews(product)}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({block: {marginTop: 6, backgroundColor: Colors.white500}});
