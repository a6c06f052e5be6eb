// Sample props for the screens of courses and lessons.
import type {SampleTable} from './table';

export const coursesSamples = {} satisfies SampleTable;
