// Sample props for the screens of English practice.
import type {SampleTable} from './table';

export const englishSamples = {} satisfies SampleTable;
