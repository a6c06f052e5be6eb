// The bar under a post, and the like behind it.
export {PostStatistic} from './PostStatistic';
export {useLikePost} from './useLikePost';
