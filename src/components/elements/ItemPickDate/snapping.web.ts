import type {snapping as Snapping} from './snapping';

export const snapping = {
  wheel: {scrollSnapType: 'y mandatory'},
  row: {scrollSnapAlign: 'center'},
} as typeof Snapping;
