// Sample props for the screens of classes.
import type {SampleTable} from './table';

export const classesSamples = {} satisfies SampleTable;
