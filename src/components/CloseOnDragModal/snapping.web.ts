/*
 * Scroll snapping styles for the browser, under which the scroll view comes to rest at the start
 * of the clear area or at the end of the sheet.
 */
import type {snapping as Snapping} from './snapping';

export const snapping = {
  scrollView: {scrollSnapType: 'y mandatory'},
  clearArea: {scrollSnapAlign: 'start'},
  sheet: {scrollSnapAlign: 'end'},
} as typeof Snapping;
