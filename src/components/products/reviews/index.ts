// What the forms of reviews are put together from. The forms keep the state; the widgets show it.
export {ButtonSendReview} from './ButtonSendReview';
export {CriteriaReview, type CriteriaReviewHandle} from './CriteriaReview';
export {FeedRatingHeader} from './FeedRatingHeader';
export {ProductRatingContent, type ReviewPhoto} from './ProductRatingContent';
export {RatingDescription} from './RatingDescription';
export {StarRatingComponent} from './StarRatingComponent';
export {useReviewCriteria} from './useReviewCriteria';
