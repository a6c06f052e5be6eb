// Sample props for the screens of search.
import {Screens} from '@/navigation/Screens';
import type {SampleTable} from './table';

export const searchSamples = {
  [Screens.SearchSuggestion]: {},
  [Screens.SearchResults]: {searchText: 'ăn dặm'},
} satisfies SampleTable;
