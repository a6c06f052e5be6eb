// Sample props for the screens of daily practice.
import type {SampleTable} from './table';

export const practiceSamples = {} satisfies SampleTable;
