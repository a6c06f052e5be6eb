// The screens of the product page and its reviews.
import type {ScreenTable} from './table';

export const productsScreens = {} satisfies ScreenTable;
