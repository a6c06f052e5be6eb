import type {ScrollViewProps} from 'react-native';

/** For a list that shows all its rows inside a page: a finger on it scrolls the page. */
export const leftToPage: ScrollViewProps = {scrollEnabled: false};
