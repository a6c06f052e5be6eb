import {StyleSheet, View} from 'react-native';
import {useProductRates, useProductReviews} from '@/api/reviews/queries';
import {ButtonSeeMore} from '@/components/products/parts/ButtonSeeMore';
import {openAllReviews, REVIEWS_TITLE} from '@/components/products/reviews/openReviews';
import {ProductRates} from '@/components/products/reviews/ProductRates';
import {ReviewList} from '@/components/products/reviews/ReviewList';
import {REVIEW_TRAITS} from '@/components/products/reviews/reviewTraits';
import {useProduct} from '@/components/products/useProduct';
import {Colors} from '@/theme';
import {sumElement} from '@/utils/helpers/display';

/** The button's count leaves out this many ratings. */
const UNCOUNTED = 2;

/** How students rate the shop's product that sells the course. */
export function CourseReviews({productId}: {productId: number}) {
  const {product} = useProduct(productId);
  const summary = useProductRates(productId).data;
  const reviews = useProductReviews(productId).data ?? [];
  const others = sumElement(summary?.detail ?? {}) - UNCOUNTED;
  return (
    <View style={styles.block}>
      {summary && <ProductRates ratingData={summary} productData={product} screen="v2" />}
      {reviews.length > 0 && (
        <ReviewList reviews={reviews} listName={REVIEWS_TITLE} analyticsTraits={REVIEW_TRAITS} />
      )}
      {others > 0 && product && (
        <ButtonSeeMore
          label={`Xem tất cả đánh giá (${others})`}
          onPressSeeMore={() => openAllReviews(product)}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({block: {marginTop: 6, backgroundColor: Colors.white500}});
