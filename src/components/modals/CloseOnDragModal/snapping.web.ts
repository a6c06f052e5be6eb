import type {snapping as Snapping} from './snapping';

// With a lower place to snap to, the sheet would close whenever the browser scrolls by itself.
export const snapping = {
  scrollView: {scrollSnapType: 'y mandatory'},
  sheet: {scrollSnapAlign: 'end'},
  closesOnRelease: true,
} as typeof Snapping;
