// The screens of the product page and its reviews.
import {Screens} from '@/navigation/Screens';
import type {ScreenTable} from './table';

export const productsScreens = {
  // The picker comes from the cart's QuickBuy module, though it is listed with the product page;
  // whatever else that module holds is loaded with it.
  [Screens.ProductElementPickerModal]: () =>
    import('@/screens/Cart/QuickBuy').then(
      ({ProductElementPickerModal}) => ProductElementPickerModal,
    ),
  [Screens.ProductDetail]: () =>
    import('@/screens/ProductDetail/ProductPage/ProductDetail').then(
      ({ProductDetail}) => ProductDetail,
    ),
  // ProductGifts opens GiftsPickerModal; the id does not show that the component is named a modal.
  [Screens.ProductGifts]: () =>
    import('@/screens/ProductDetail/GiftsPickerModal').then(
      ({GiftsPickerModal}) => GiftsPickerModal,
    ),
  [Screens.ProductRatingReviews]: () =>
    import('@/screens/ProductDetail/AllReviews/ProductRatingReviews').then(
      ({ProductRatingReviews}) => ProductRatingReviews,
    ),
  // ListImageReview and DetailListImage share a folder but not a module, so each has an import of
  // its own.
  [Screens.ListImageReview]: () =>
    import('@/screens/ProductDetail/ReviewImages/ListImageReview').then(
      ({ListImageReview}) => ListImageReview,
    ),
  [Screens.DetailListImage]: () =>
    import('@/screens/ProductDetail/ReviewImages/DetailListImage').then(
      ({DetailListImage}) => DetailListImage,
    ),
  [Screens.WriteReview]: () =>
    import('@/screens/ProductDetail/WriteReview/WriteReview').then(({WriteReview}) => WriteReview),
  // Reviews have both this modal and the WriteReview screen, with separate loaders; calling one
  // does not call the other.
  [Screens.ModalReviewProductEc]: () =>
    import('@/screens/ProductDetail/WriteReview/ModalReviewProductEc').then(
      ({ModalReviewProductEc}) => ModalReviewProductEc,
    ),
} satisfies ScreenTable;
