// A product that has loaded. Its sections are the header of the endless grid of suggestions.
import {memo, useCallback} from 'react';
import {View} from 'react-native';
import {type SharedValue, useSharedValue} from 'react-native-reanimated';
import type {ProductRecord, ProductVariantMatrix} from '@/api/shop/records';
import {Afterwards} from '@/components/elements/Afterwards';
import {logEvent} from '@/platform/analytics';
import {Storage} from '@/session/Storage';
import {PromotionBundle} from './bundles/PromotionBundle';
import {ChatWithSale} from './ChatWithSale';
import {ProductInfoDetail} from './description/ProductInfoDetail';
import {Footer} from './Footer';
import {OneByOne} from './OneByOne';
import {ProductCartButton} from './ProductCartButton';
import {ProductInfo} from './ProductInfo';
import {ProductInfoRating} from './ProductInfoRating';
import {ProductMedia} from './ProductMedia';
import {ProductSelectVariant} from './ProductSelectVariant';
import {ListCouponProduct} from './promotions/ListCouponProduct';
import {ProductDetailGifts} from './promotions/ProductDetailGifts';
import {ProductUsp} from './promotions/ProductUsp';
import {FlashSale2, FlashSaleBar} from './promotions/saleStrips';
import {Vouchers} from './promotions/Vouchers';
import {QnA} from './questions/QnA';
import type {Engaging} from './section';
import {SameCategoryProducts, TopLevelCategoryProducts} from './suggestions';
import {useAnchors} from './useAnchors';
import {openCart, useBuying, type Visit} from './useBuying';

type ProductViewProps = Engaging & {
  componentId: string;
  product: ProductRecord;
  /**
   * Arrives on its own and may follow the product; the section of options stays empty until it
   * does.
   */
  variants?: ProductVariantMatrix | null;
  visit: Visit;
  /** Takes how far the page has been scrolled. */
  offset: SharedValue<number>;
};

/**
 * What is pressed in the sections comes together here: buying goes to the handlers of useBuying,
 * scrolling to those of useAnchors, and reports to logEngagementEvent.
 */
export const ProductView = memo(function ProductView({
  componentId,
  product,
  variants,
  visit,
  offset,
  logEngagementEvent,
}: ProductViewProps) {
  const {id, name, promotions} = product;
  // A new object on each render, but it is always spread, so the memoized children compare the
  // function inside it and not the object.
  const engaging = {logEngagementEvent};
  // One set of handlers serves the footer, the options and the bundles, so they all work with the
  // same product, variants and visit.
  const buying = useBuying({product, variants, visit, ...engaging});
  const opacity = useSharedValue(1);

  // These belong together: list and sections are refs for the grid and the block of sections,
  // anchor marks a section by name, and scrollTo takes that name. OneByOne calls onDrawn when its
  // last section is in place.
  const {list, sections, anchor, scrollTo, onDrawn} = useAnchors();
  // Kept the same between renders so that it does not undo the memo of ProductInfo. The name must
  // match the one given to anchor further down.
  const showRatings = useCallback(() => {
    logEngagementEvent('Scroll to ratings');
    scrollTo('ratings', true);
  }, [logEngagementEvent, scrollTo]);
  // Called when the description is collapsed, and not reported as an engagement.
  const showDescription = useCallback(() => scrollTo('description', false), [scrollTo]);

  // Logs the visit before the cart opens. Without a signed-in user the id is an empty string,
  // where String alone would give the word undefined.
  function visitCart() {
    logEvent('cart_visit', {
      user_id: String(Storage.user?.id ?? ''),
      item_name: name ?? '',
      item_id: String(id),
      source_box_name: 'bubble_floating_product_detail',
    });
    openCart();
  }

  // The sections are children of the grid, so the page scrolls as one list, with the footer and
  // the cart button outside it. Media, sale strips and product info are drawn at once, while the
  // eleven children of OneByOne follow a frame apart; a section added there should be a direct
  // child to get its own frame. The View around the sections must not be collapsed, or Android may
  // drop it and leave the ref without a native view.
  return (
    <>
      <TopLevelCategoryProducts
        ref={list}
        productId={id}
        productName={name}
        offset={offset}
        {...engaging}
      >
        <View ref={sections} collapsable={false}>
          <ProductMedia
            images={product.images}
            video={product.video}
            waterMark={promotions?.infoBestPrice?.promotionElement?.waterMark}
            componentId={componentId}
            {...engaging}
          />
          <FlashSaleBar product={product} />
          <FlashSale2 product={product} />
          <ProductInfo product={product} onPressScrollToReview={showRatings} {...engaging} />
          <OneByOne onDrawn={onDrawn}>
            <Vouchers id={id} {...engaging} />
            <ListCouponProduct id={id} />
            <ProductDetailGifts data={promotions?.infoGift} />
            <ProductUsp usp={product.usp} />
            <ProductSelectVariant data={variants} onPressVariant={buying.buyNow} />
            <PromotionBundle
              product={product}
              analyticsTraits={visit.traits}
              onPressBuyBundle={buying.buyBundle}
              {...engaging}
            />
            <View {...anchor('ratings')}>
              <ProductInfoRating id={id} product={product} {...engaging} />
            </View>
            <QnA id={id} {...engaging} />
            <ChatWithSale {...engaging} />
            <View {...anchor('description')}>
              <ProductInfoDetail
                title="Chi tiết sản phẩm"
                content={product.content}
                onCollapse={showDescription}
                {...engaging}
              />
            </View>
            <SameCategoryProducts
              productId={id}
              productName={name}
              category={product.category}
              {...engaging}
            />
          </OneByOne>
        </View>
      </TopLevelCategoryProducts>
      <Footer
        subLabel={product.buyNowButtonSubtext}
        onPressAddToCart={buying.addToCart}
        onPressBuy={buying.buyNow}
      />
      <Afterwards>
        <ProductCartButton opacity={opacity} onPressCart={visitCart} />
      </Afterwards>
    </>
  );
});
