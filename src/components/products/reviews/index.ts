// What the forms of product reviews are put together from. The home feed loads all of it.
export {ButtonSendReview} from './ButtonSendReview';
export {FeedRatingHeader} from './FeedRatingHeader';
export type {ReviewPhoto} from './ProductRatingContent';
export {openDeliveredOrders, postProductReview, thankForReview} from './postProductReview';
export {ReviewForm} from './ReviewForm';
export {useReviewCriteria} from './useReviewCriteria';
export {useReviewForm} from './useReviewForm';
