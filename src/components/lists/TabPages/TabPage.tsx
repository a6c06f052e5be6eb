import type {TabPageProps} from './tabPageProps';

/** One of the pages. A phone's pager knows what a browser's has to be told. */
export const TabPage = ({children}: TabPageProps) => children;
