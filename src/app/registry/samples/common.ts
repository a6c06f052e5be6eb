// Sample props for the screens of overlays and web views.
import type {SampleTable} from './table';

export const commonSamples = {} satisfies SampleTable;
