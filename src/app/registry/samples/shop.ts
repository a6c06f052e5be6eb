// Sample props for the screens of the shop's home and catalogue.
import type {SampleTable} from './table';

export const shopSamples = {} satisfies SampleTable;
