// Sample props for the screens of points and rewards.
import type {SampleTable} from './table';

export const loyaltySamples = {} satisfies SampleTable;
