// The blocks that the card of a post is put together from. They show what they are given and tell
// their container what was tapped.
export {CardFooter} from './CardFooter';
export {CardHeader} from './CardHeader';
export {CardImage} from './CardImage';
export {CommentaryContent} from './CommentaryContent';
export {Comments} from './Comments';
export {LightContent} from './LightContent';
export {ListProduct} from './ListProduct';
export {Statistic} from './Statistic';
export {Tag} from './Tag';
export {TagsTopic} from './TagsTopic';
export {TextAdsArticle} from './TextAdsArticle';
export {VideoIndicator} from './VideoIndicator';
