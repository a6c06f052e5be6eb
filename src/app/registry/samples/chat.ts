// Sample props for the screens of chat and notifications.
import type {SampleTable} from './table';

export const chatSamples = {} satisfies SampleTable;
