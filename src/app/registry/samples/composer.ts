// Sample props for the screens of the post composer.
import type {SampleTable} from './table';

export const composerSamples = {} satisfies SampleTable;
