// The screens that a product's ratings lead to.
import {imagesOf, type ProductRecord} from '@/api/shop/records';
import {openTitled} from '@/navigation/routing/open';
import {Screens} from '@/navigation/Screens';
import {showAlert} from '@/platform/alert';

/** The title of a product's reviews, and the name of their list in events. */
export const REVIEWS_TITLE = 'Đánh giá sản phẩm';

export const openAllReviews = (product?: ProductRecord | null) =>
  openTitled(Screens.ProductRatingReviews, REVIEWS_TITLE, {product});

export function openWriteReview(product: ProductRecord | null | undefined, callback: () => void) {
  if (!product || !(Number(product.id) > 0)) {
    showAlert({title: 'Thông báo', message: 'Hiện không thể viết đánh giá cho bài viết này!'});
    return;
  }
  openTitled(Screens.WriteReview, 'Viết đánh giá', {
    productId: Number(product.id),
    productName: product.name,
    productImage: imagesOf(product)[0],
    callback,
  });
}
