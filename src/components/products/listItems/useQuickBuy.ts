/*
 * Returns a function that opens the variant picker for a product as a modal. Nothing is logged
 * when the picker opens: the add-to-cart event and the move to the cart both wait for the picker's
 * success callback.
 */
import {setSourceEvent, useAnalytics} from '@/analytics';
import type {ProductRecord} from '@/api/shop/records';
import {FIREBASE_LOG_EVENT} from '@/config/constants/analytics';
import {pushModal} from '@/navigation';
import {openBare} from '@/navigation/routing/open';
import {Screens} from '@/navigation/Screens';
import {type CardPlace, itemOf} from '../selection';

/** Lets the user choose a variant and put it into the cart from a list, then shows the cart. */
export function useQuickBuy(product: ProductRecord, {index, analyticsTraits}: CardPlace) {
  const analytics = useAnalytics();
  return () => {
    // Read at the press, before the modal is pushed, so picker and event both carry the screen on
    // which the user started.
    const sourceScreen = analytics.properties().source_screen ?? null;
    const item = itemOf(product);
    pushModal(Screens.ProductElementPickerModal, {
      data: product,
      adId: analyticsTraits?.ad_id || null,
      sourceScreen,
      // `position` counts from one, so the card at index 0 is logged as 1.
      addToCartSuccess: added => {
        analytics.product(FIREBASE_LOG_EVENT.addToCart, {
          cart_id: added?.cart_id,
          ...setSourceEvent({...analyticsTraits, position: index + 1}),
          source_product_cate_id: analyticsTraits?.product_cate_id || null,
          value: item.price,
          currency: 'vnd',
          items: [
            {
              ...item,
              quantity: added?.quantity,
              affiliation: String(analyticsTraits?.ad_id),
              location_id: sourceScreen,
            },
          ],
        });
        openBare(Screens.Cart, undefined, 'Giỏ hàng');
      },
    }).catch(() => {});
  };
}
