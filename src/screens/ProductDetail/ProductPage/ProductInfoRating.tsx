// The ratings on the product page: their mean, some photos, and the first two reviews.
import {memo, useCallback, useMemo} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import type {Id} from '@/api/records';
import {useProductRates, useProductReviewImages, useProductReviews} from '@/api/reviews/queries';
import type {ProductRecord} from '@/api/shop/records';
import {LoadFailedRow} from '@/components/placeholders/LoadFailed';
import {ButtonSeeMore} from '@/components/products/parts/ButtonSeeMore';
import {openAllReviews, REVIEWS_TITLE} from '@/components/products/reviews/openReviews';
import {ReviewList} from '@/components/products/reviews/ReviewList';
import {allReviewsLabel, meanText, ratingCountOf} from '@/components/products/reviews/ratings';
import {REVIEW_TRAITS} from '@/components/products/reviews/reviewTraits';
import {StarRatingReview} from '@/components/products/reviews/StarRatingReview';
import {Colors, Typography} from '@/theme';
import {BoxImages} from '../ReviewImages/BoxImages';
import {type Engaging, section} from './section';

/**
 * Both the cut of the list and the test for the button: with 2 ratings there is no button to see
 * more, with 3 there is.
 */
const SHOWN = 2;

/**
 * Three separate queries feed this section, and each part appears when its own data is there. The
 * reviews can thus be on screen before the mean, or the other way round.
 */
export const ProductInfoRating = memo(function ProductInfoRating({
  id,
  product,
  logEngagementEvent,
}: Engaging & {id: Id; product: ProductRecord}) {
  const rates = useProductRates(id);
  const photos = useProductReviewImages(id);
  const firstReviews = useProductReviews(id);
  const {data: summary} = rates;
  const {data: reviews} = firstReviews;
  // Memoized so that the list gets the same array until the reviews change; while they are loading
  // it is empty and the list is left out.
  const shown = useMemo(() => reviews?.slice(0, SHOWN) ?? [], [reviews]);
  // Takes no arguments, so whatever the list passes on a press is dropped and only the fixed
  // action is logged.
  const report = useCallback(
    () => logEngagementEvent('Click view rating item'),
    [logEngagementEvent],
  );
  const total = ratingCountOf(summary);

  // Although the retry row answers to the ratings query alone, a press reads all three again, so
  // photos or reviews that failed along with it get another chance.
  function readAgain() {
    for (const read of [rates, photos, firstReviews]) read.refetch();
  }

  function showAll() {
    logEngagementEvent('Click to list all ratings');
    openAllReviews(product);
  }

  // A summary that is already there outweighs a later error, so the retry row shows only when
  // there is nothing to display. An average that does not parse as a number becomes 0 for the
  // stars.
  return (
    <View style={section.box}>
      <View style={[section.row, section.padded]}>
        <Text role="heading" style={[section.title, section.fill]}>
          {summary ? `${REVIEWS_TITLE} (${total})` : REVIEWS_TITLE}
        </Text>
        {summary && (
          <>
            <Text style={styles.average}>{meanText(summary)}</Text>
            <StarRatingReview rate={Number(summary.average) || 0} />
          </>
        )}
      </View>
      {!summary && rates.isError && <LoadFailedRow onRetry={readAgain} />}
      <BoxImages images={photos.data} productId={product.id} onPressImage={logEngagementEvent} />
      {shown.length > 0 && (
        <View>
          <ReviewList
            reviews={shown}
            listName={REVIEWS_TITLE}
            analyticsTraits={REVIEW_TRAITS}
            onPressItem={report}
          />
        </View>
      )}
      {total > SHOWN && <ButtonSeeMore label={allReviewsLabel(summary)} onPressSeeMore={showAll} />}
    </View>
  );
});

const styles = StyleSheet.create({average: {...Typography['14b'], color: Colors.ink900}});
