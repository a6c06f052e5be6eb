// The three ways from the product page into the cart: directly, through the sheet, and as a deal.
import {useDispatch} from 'react-redux';
import {type SourceTraits, useAnalytics} from '@/analytics';
import type {AddToCartParams, CartAddResult} from '@/api/cart/records';
import {type Id, listOf} from '@/api/records';
import type {BundleLine, ProductRecord, ProductVariantMatrix} from '@/api/shop/records';
import {useLatestCallback} from '@/components/hooks/useLatestCallback';
import {ADDED, additionOf, NOT_ADDED, type QuickBuyParams} from '@/components/products/addition';
import {sumOf} from '@/components/products/price';
import {FIREBASE_LOG_EVENT} from '@/config/constants/analytics';
import {PROMOTION_TYPE} from '@/config/constants/shop';
import {pushModal, showToast, whileBusy} from '@/navigation';
import {useNavigationContext} from '@/navigation/NavigationContext';
import type {ProductDetailProps} from '@/navigation/params/products';
import {openBare} from '@/navigation/routing/open';
import {Screens} from '@/navigation/Screens';
import {host} from '@/platform/navigation';
import {addItemsToCart} from '@/store/cart/actions';
import {perform} from '@/store/cart/operation';
import {quantityOf} from './bundles/lines';
import type {Engaging} from './section';

/** What has led the user to the page. */
export type Visit = Pick<ProductDetailProps, 'referUserId' | 'referPostId' | 'referCouponId'> & {
  traits: Partial<SourceTraits>;
};

type Buying = Engaging & {
  product: ProductRecord;
  /** Undefined until they have been read, and null when there are none. */
  variants?: ProductVariantMatrix | null;
  visit: Visit;
};
type Bought = Omit<BundleLine, 'id'> & {id: Id};

export const openCart = () => openBare(Screens.Cart, undefined, 'Giỏ hàng');

export function useBuying({product, variants, visit, logEngagementEvent}: Buying) {
  const dispatch = useDispatch();
  const analytics = useAnalytics();
  const {componentId} = useNavigationContext();
  const {traits, referCouponId} = visit;

  const offer = (): QuickBuyParams => ({
    data: product,
    promotionInfoGift: listOf(product.promotions?.infoGift)[0] ?? {},
    selectedGiftIndex: 0,
    referPostId: visit.referPostId,
    referUserId: visit.referUserId,
    adId: traits.ad_id ?? null,
    sourceScreen: analytics.properties().source_screen ?? null,
  });

  function report(added: CartAddResult | null, value: unknown, items: Bought[]) {
    analytics.product(FIREBASE_LOG_EVENT.addToCart, {
      source_product_cate_id: null,
      ...traits,
      cart_id: String(added?.cart_id ?? ''),
      value,
      currency: 'vnd',
      items: items.map(item => ({
        item_id: String(item.id),
        item_name: item.name,
        item_category: String(item.categoryId ?? ''),
        quantity: quantityOf(item),
        price: item.price,
        location_id: analytics.properties().source_screen,
        affiliation: String(traits.ad_id ?? ''),
      })),
    });
  }

  function reportProduct(added: CartAddResult | null) {
    const {id, name, price, category} = product;
    report(added, price, [{id, name, price, categoryId: category?.id, number: added?.quantity}]);
  }

  function onAdded(added: CartAddResult | null) {
    reportProduct(added);
    showToast({message: ADDED});
  }

  async function add(params: AddToCartParams, onSuccess: (added: CartAddResult | null) => void) {
    const reply = await whileBusy(() => perform(dispatch, addItemsToCart, {params}));
    if (reply.type === 'accepted') onSuccess(reply.data);
    if (reply.type === 'failed') showToast({message: reply.message ?? NOT_ADDED});
  }

  function openSheet(type: string, addToCartSuccess: (added: CartAddResult) => void) {
    // It fails when the sheet is open already.
    pushModal(Screens.ProductElementPickerModal, {...offer(), type, addToCartSuccess}).catch(
      () => {},
    );
  }

  return {
    addToCart: useLatestCallback((action: string) => {
      if (variants || product.variant) return openSheet('addToCart', onAdded);
      logEngagementEvent(action);
      add({...additionOf(offer(), 1), ...(referCouponId && {referCouponId})}, onAdded);
    }),

    buyNow: useLatestCallback((action: string) => {
      logEngagementEvent(action);
      openSheet('buyNow', added => {
        reportProduct(added);
        openCart();
      });
    }),

    buyBundle: useLatestCallback((main: BundleLine, bundleId: number, chosen: BundleLine[]) => {
      logEngagementEvent('Click buy bundle');
      const params = {
        ...additionOf(offer(), quantityOf(main), main.variants?.id),
        promotionType: PROMOTION_TYPE.bundle,
        promotionId: bundleId,
        promotionVariant: chosen.flatMap(({id, variants}) =>
          variants?.id ? {productId: id, variantId: variants.id} : [],
        ),
        selectedProduct: chosen.map(({id}) => id),
      };
      add(params, async added => {
        const lines = [main, ...chosen];
        const value = sumOf(lines, line => Number(line.price) * quantityOf(line));
        if (product.price) report(added, value, lines);
        // Who has gone on from the page meanwhile stays where she is.
        if (await host.whenFree(componentId)) openCart();
        else showToast({message: ADDED});
      });
    }),
  };
}
