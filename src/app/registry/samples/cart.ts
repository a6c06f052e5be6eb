// Sample props for the screens of the cart, the checkout and orders.
import type {SampleTable} from './table';

export const cartSamples = {} satisfies SampleTable;
