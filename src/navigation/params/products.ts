// The props of the screens of the product page and its reviews.
import type {Id} from '@/api/records';
import type {Screens} from '../Screens';

export type ProductsParams = {
  [Screens.ProductDetail]: {productId: Id; [parameter: string]: unknown};
};
