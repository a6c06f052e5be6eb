// Sample props for the screens of the product page and its reviews.
import type {SampleTable} from './table';

export const productsSamples = {} satisfies SampleTable;
