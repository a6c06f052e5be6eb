// Sample props for the screens of the trial flow, surveys and games.
import type {SampleTable} from './table';

export const surveySamples = {} satisfies SampleTable;
