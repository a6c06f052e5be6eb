import type {ListTraits} from '@/analytics';
import type {ProductReview} from '@/api/reviews/records';
import {ReviewsInPage} from '@/components/lists/tracked/inPage';
import {ReviewItem} from './ReviewItem';

type ReviewListProps = {
  reviews: ProductReview[];
  listName: string;
  analyticsTraits: ListTraits;
  onPressItem?: () => void;
};

/** A few reviews of the product that the page around them is about. */
export const ReviewList = ({reviews, onPressItem, ...place}: ReviewListProps) => (
  <ReviewsInPage
    {...place}
    data={reviews}
    keyExtractor={review => String(review.id)}
    renderItem={({item, index}) => (
      <ReviewItem
        {...place}
        post={item.post}
        star={item.star}
        index={index}
        onPressItem={onPressItem}
        hideProduct
      />
    )}
  />
);
