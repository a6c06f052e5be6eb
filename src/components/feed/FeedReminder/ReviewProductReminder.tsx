// A short review of a product that the user has bought, without leaving the feed.
import {memo, useEffect} from 'react';
import {StyleSheet, View} from 'react-native';
import {useDispatch} from 'react-redux';
import {logUserInfo} from '@/analytics/events';
import {
  FeedRatingHeader,
  postProductReview,
  ReviewForm,
  thankForReview,
  useReviewCriteria,
  useReviewForm,
} from '@/components/products/reviews';
import {FIREBASE_LOG_EVENT} from '@/config/constants/analytics';
import {RATING_TYPE} from '@/config/constants/shop';
import {useNavigationContext} from '@/navigation/NavigationContext';
import {hideFeedReminders, type ReviewReminder} from '@/store/feed/reminder';
import {Colors} from '@/theme';

/**
 * A failed log is swallowed, as it must not disturb the review. The braces make it return nothing,
 * so the effect below can call it without handing React a promise as its cleanup.
 */
const report = (event: string) => {
  logUserInfo(event, {item_name: 'feed_write_review'}).catch(() => {});
};

export const ReviewProductReminder = memo(function ReviewProductReminder({
  data: {id, name, image, orderItemId},
}: {
  data: ReviewReminder;
}) {
  const dispatch = useDispatch();
  const {componentId} = useNavigationContext();
  // The review is for the product, by this id; closing the reminder goes by the order item
  // instead.
  const productId = id ?? 0;
  const criteria = useReviewCriteria(RATING_TYPE.product);
  // The click is logged first, then the review is posted. The result is awaited inside the
  // argument list, so `thankForReview` runs only once the post is done. If the post rejects, no
  // thanks are shown and the error goes on to `useReviewForm`.
  const form = useReviewForm(productId, async review => {
    report(FIREBASE_LOG_EVENT.itemClick);
    thankForReview(
      componentId,
      await postProductReview(dispatch, {...review, productId, numberProductReview: 1}),
    );
  });

  // Once for each mount. `FeedReminder` gives each order item a key of its own, so the next
  // product logs its own impression.
  useEffect(() => report(FIREBASE_LOG_EVENT.itemImpression), []);

  return (
    <View style={styles.block}>
      <FeedRatingHeader
        name={name ?? ''}
        image={image ?? ''}
        onPressClose={() =>
          dispatch(hideFeedReminders.request({type: 'review', id: orderItemId ?? 0}))
        }
      />
      <ReviewForm form={form} id={productId} criteria={criteria} />
    </View>
  );
});

const styles = StyleSheet.create({
  block: {width: '100%', marginBottom: 10, backgroundColor: Colors.white500},
});
