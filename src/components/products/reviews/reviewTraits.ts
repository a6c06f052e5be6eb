import {HOME_EC_BOX_NAME} from '@/config/constants/analytics';
import {NO_TRAITS} from '../selection';

/** What events say about the reviews on the page of a product or a course. */
export const REVIEW_TRAITS = {...NO_TRAITS, box_name: HOME_EC_BOX_NAME.productDetailReview};
