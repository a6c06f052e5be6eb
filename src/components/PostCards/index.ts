// The card of a post, the blocks that it is put together from, and what can be done from it. The
// blocks show what they are given and tell their container what was tapped.
export {CardFooter} from './CardFooter';
export {CardHeader} from './CardHeader';
export {CardImage} from './CardImage';
export {CommentaryContent} from './CommentaryContent';
export {Comments} from './Comments';
export {LightContent} from './LightContent';
export {ListProduct} from './ListProduct';
export {PostCard} from './PostCard';
export {PostCardTextColor} from './PostCardTextColor';
export {PostHeader} from './PostHeader';
export {Statistic} from './Statistic';
export {Tag} from './Tag';
export {TagsTopic} from './TagsTopic';
export {TextAdsArticle} from './TextAdsArticle';
export {useOpenSponsor} from './useOpenSponsor';
export {usePostDirection} from './usePostDirection';
export {usePostOptions} from './usePostOptions';
export {VideoIndicator} from './VideoIndicator';
