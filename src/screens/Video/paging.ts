import type {RefObject} from 'react';
import type {FlatList, ScrollViewProps, ViewStyle} from 'react-native';

type Paging = {
  list: Pick<ScrollViewProps, 'pagingEnabled' | 'style'>;
  page: ViewStyle;
  /** The style of what scrolls inside a page: its end does not move the list. */
  inside: ViewStyle;
};

/** A swipe moves a list by one page. A phone's list does so by itself; a browser's needs styles. */
export const paging: Paging = {list: {pagingEnabled: true}, page: {}, inside: {}};

/** Lets the wheel and the keyboard of a browser turn pages. */
export const usePageTurning = (_list: RefObject<FlatList | null>) => {};
