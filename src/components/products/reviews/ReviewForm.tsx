import {StyleSheet, View} from 'react-native';
import type {Id} from '@/api/records';
import type {ReviewCriteria} from '@/api/reviews/records';
import type {RATING_TYPE} from '@/config/constants/shop';
import {ButtonSendReview} from './ButtonSendReview';
import {CriteriaReview} from './CriteriaReview';
import {ProductRatingContent} from './ProductRatingContent';
import {RatingDescription} from './RatingDescription';
import {StarRatingComponent} from './StarRatingComponent';
import type {ReviewFormState} from './useReviewForm';

type ReviewFormProps = {
  form: ReviewFormState;
  /** The id of what is reviewed. */
  id: Id;
  type?: keyof typeof RATING_TYPE;
  criteria: ReviewCriteria;
  /** False where the screen keeps the button at its lower edge. */
  hasButton?: boolean;
};

const GOOD_REVIEW = 3;

/** Asks for the stars first, and for everything else once they are given. */
export function ReviewForm({form, id, type, criteria, hasButton = true}: ReviewFormProps) {
  const star = form.stars.starCount;
  return (
    <View style={styles.form}>
      <StarRatingComponent {...form.stars} type={type} />
      {star > 0 && (
        <>
          {criteria.length > 0 && (
            <CriteriaReview {...form.criteria} id={id} criteriaRates={criteria} />
          )}
          <ProductRatingContent {...form.content} />
          <RatingDescription isGoodReview={star >= GOOD_REVIEW} type={type} />
          {hasButton && <ButtonSendReview {...form.button} />}
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({form: {paddingHorizontal: 12, paddingBottom: 12}});
