import type {snapping as Snapping} from './snapping';

export const snapping = {
  row: {scrollSnapType: 'x mandatory', scrollPaddingLeft: 16},
  item: {scrollSnapAlign: 'start', scrollSnapStop: 'always'},
} as typeof Snapping;
