// Sample props for the screens of profiles and settings.
import type {SampleTable} from './table';

export const profilesSamples = {} satisfies SampleTable;
