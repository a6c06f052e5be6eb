// The screens of search.
import {Screens} from '@/navigation/Screens';
import type {ScreenTable} from './table';

/**
 * Suggestions and results have separate modules, so calling one loader does not call the other.
 */
export const searchScreens = {
  [Screens.SearchSuggestion]: () =>
    import('@/screens/Search/SearchSuggestion/SearchSuggestion').then(
      ({SearchSuggestion}) => SearchSuggestion,
    ),
  [Screens.SearchResults]: () =>
    import('@/screens/Search/SearchResults/SearchResults').then(({SearchResults}) => SearchResults),
} satisfies ScreenTable;
