import type {FeedPageProps} from './feedPageProps';

/** One page of the home tab. A phone's pager knows what a browser's has to be told. */
export const FeedPage = ({children}: FeedPageProps) => children;
