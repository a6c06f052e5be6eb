// Sample props for the screens of sign-in and onboarding.
import type {SampleTable} from './table';

export const authSamples = {} satisfies SampleTable;
