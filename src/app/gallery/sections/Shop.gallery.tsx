/*
 * Shows the shop's small widgets in the gallery: product items in three layouts, the like and
 * see-more buttons, the policy block and the support button. One product record serves all three
 * layouts, so they can be compared on equal data.
 */
import {StyleSheet, View} from 'react-native';
import type {ProductRecord} from '@/api/shop/records';
import {LikeButton, PostProductItem} from '@/components/products';
import {HorizontalProductItem} from '@/components/products/listItems/HorizontalProductItem';
import {ProductFlashSaleItem} from '@/components/products/listItems/ProductFlashSaleItem';
import {ButtonSeeMore} from '@/components/products/parts';
import {settings} from '@/platform/settings';
import {ButtonSupportEcommerce} from '@/screens/Shop/widgets/ButtonSupportEcommerce';
import {HomePolicy} from '@/screens/Shop/widgets/HomePolicy';
import type {Section} from '../section';

const pictureOf = (name: string) => `${settings.apiHostRoot}pictures/tile/${name}.webp`;
/**
 * The extras differ only in their picture; all share id 1, so nothing may tell them apart by id.
 */
const extra = (name: string) => ({
  id: 1,
  image: pictureOf(name),
  price: 40000,
  originPrice: 50000,
  numberItem: 1,
});

/**
 * Fills the optional-looking extras too, so that each layout has something to draw: a price of
 * 199000 against 245000, 30 of 40 sold in the flash sale, one bundle of two products and one gift.
 */
const product: ProductRecord = {
  id: 101,
  name: 'Bình sữa cổ rộng chống sặc 240 ml',
  images: pictureOf('baby-bottle'),
  price: 199000,
  priceMarket: 245000,
  partner: {name: 'Mầm Xanh'},
  numberReview: 1,
  numberStar: 4,
  productBuy: 1250,
  flashSale: {productNumberBuy: 30, productTotal: 40},
  promotions: {
    infoBundle: [{name: 'Mua kèm deal sốc', products: [extra('socks'), extra('spoon')]}],
    infoGift: [{name: 'Quà cho bé', giftPackage: [{products: [extra('duck')]}]}],
  },
};
/**
 * Spread into each product item, so all of them report the same list name and index.
 */
const place = {listName: 'Gallery', index: 0};

export const ShopWidgets: Section = {
  'Product in a post': () => <PostProductItem product={product} {...place} />,
  'Product under a review': () => <HorizontalProductItem data={product} {...place} />,
  'Product in a flash sale': () => <ProductFlashSaleItem data={product} {...place} />,
  'Like of a product': () => <LikeButton label="Yêu thích" />,
  'See more': () => <ButtonSeeMore label="Xem tất cả đánh giá" />,
  Promises: HomePolicy,
  'Support button': () => (
    <View style={styles.corner}>
      <ButtonSupportEcommerce />
    </View>
  ),
};

const styles = StyleSheet.create({corner: {height: 88}});
