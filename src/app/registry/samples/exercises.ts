// Sample props for the screens of exercises and tests.
import type {SampleTable} from './table';

export const exercisesSamples = {} satisfies SampleTable;
