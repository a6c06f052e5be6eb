// Sample props for the screens of search.
import type {SampleTable} from './table';

export const searchSamples = {} satisfies SampleTable;
