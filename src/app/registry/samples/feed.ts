// Sample props for the screens of the home feed.
import type {SampleTable} from './table';

export const feedSamples = {} satisfies SampleTable;
