// Sample props for the screens of posts, comments, videos and topics.
import type {SampleTable} from './table';

export const postsSamples = {} satisfies SampleTable;
