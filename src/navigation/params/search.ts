// The props of the screens of search.
import type {SearchTopic} from '@/api/search/records';
import type {Screens} from '../Screens';

export type SearchParams = {
  [Screens.SearchSuggestion]: {searchTopic?: SearchTopic | null};
  [Screens.SearchResults]: {
    searchText: string;
    searchTopic?: SearchTopic | null;
    /** Empties the bar of the screen that the search was typed in. */
    callbackClearSearch?: () => void;
  };
};
