// The cards of the shop. What the home feed draws is imported from its own file, which loads less.
export {BoxHeader} from './BoxHeader';
export {LikeButton} from './LikeButton';
export {PostProductItem} from './PostProductItem';
export {SearchesCategory} from './SearchesCategory';
export {VerticalProductItem} from './VerticalProductItem';
