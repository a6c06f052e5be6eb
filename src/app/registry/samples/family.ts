// Sample props for the screens of children, pregnancy and their assistants.
import type {SampleTable} from './table';

export const familySamples = {} satisfies SampleTable;
