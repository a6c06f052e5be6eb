// The lists that stand whole inside a page.
import {ListInPage} from '../ListInPage';
import {withPostImpression} from './withPostImpression';
import {withReviewImpression} from './withReviewImpression';

export const PostsInPage = withPostImpression(ListInPage);
export const ReviewsInPage = withReviewImpression(ListInPage);
