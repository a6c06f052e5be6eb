// The small pieces that the list items and the shop's pages are made of.
export {ButtonSeeMore} from './ButtonSeeMore';
export {FlashSaleCountDown} from './FlashSaleCountDown';
export {FlashSaleStock} from './FlashSaleStock';
export {Guarantee} from './Guarantee';
export {BundleContent, GiftContent} from './hints';
export {ImageWithBadge} from './ImageWithBadge';
export {ProductStarEvent} from './ProductStarEvent';
export {SaleContent} from './SaleContent';
