import {StyleSheet, View} from 'react-native';
import {useDispatch} from 'react-redux';
import {listOf} from '@/api/records';
import type {OrderReviewProduct, ReviewCriteria} from '@/api/reviews/records';
import {
  postProductReview,
  ReviewForm,
  type ReviewPhoto,
  thankForReview,
  useReviewForm,
} from '@/components/products/reviews';
import {ProductRatingHeader} from '@/components/products/reviews/ProductRatingHeader';
import {Colors} from '@/theme';
import {isNullOrEmpty} from '@/utils/validators';

type OrderProductReviewItemProps = {
  componentId: string;
  dataReview: OrderReviewProduct;
  dataCriteria: ReviewCriteria;
};

const photosOf = ({review}: OrderReviewProduct): ReviewPhoto[] =>
  listOf(review?.images).flatMap((image, index) =>
    image?.url ? {id: String(index), uri: image.url, width: 0, height: 0} : [],
  );

/** The review of one product. One that has been sent can only be read. */
export function OrderProductReviewItem({
  componentId,
  dataReview,
  dataCriteria,
}: OrderProductReviewItemProps) {
  const {id, name, image, review} = dataReview;
  const dispatch = useDispatch();
  const form = useReviewForm(
    id,
    async written => {
      await postProductReview(dispatch, {...written, productId: id});
      thankForReview(componentId);
    },
    {
      star: review?.star || 5,
      text: review?.text ?? '',
      images: photosOf(dataReview),
      selectedCriteriaOptions: review?.selectedCriteriaOption ?? undefined,
      isReviewed: !isNullOrEmpty(review),
    },
  );
  return (
    <View role="form" aria-label={name ?? undefined} style={styles.form}>
      <ProductRatingHeader productName={name ?? ''} image={image} />
      <ReviewForm form={form} id={id} criteria={dataCriteria} />
    </View>
  );
}

const styles = StyleSheet.create({form: {backgroundColor: Colors.white500}});
