import {createContext} from 'react';

/** Whether the page around has been turned to. A phone's pager says of all pages that they lie in one place. */
export const PageInView = createContext(true);
