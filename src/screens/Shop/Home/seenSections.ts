import {createContext, use} from 'react';

/** The keys of the sections that have been half in view for a second, parted by blanks. */
export const SeenSections = createContext('');

export const useIsSeen = (key: string) => use(SeenSections).split(' ').includes(key);
