import type {paging as Paging} from './paging';

export const paging = {
  list: {style: {scrollSnapType: 'y mandatory', overscrollBehavior: 'contain'}},
  page: {scrollSnapAlign: 'start', scrollSnapStop: 'always'},
  inside: {overscrollBehavior: 'contain'},
} as typeof Paging;
