/*
 * Checks stickyLook just before, on and after its two thresholds, with a status bar inset and
 * without one.
 */
import {stickyLook} from './stickyLook';

it.each([
  [0, 20, -72, 0],
  [315, 20, -72, 0],
  [316, 20, 0, 0],
  [406, 20, 0, 0.5],
  [900, 20, 0, 1],
  [415, 0, 0, 0],
  [416, 0, 0, 1],
])(
  'at %d with an inset of %d stands at %d with opacity %d',
  (scrolled, inset, translateY, opacity) => {
    expect(stickyLook(scrolled, inset)).toEqual({translateY, opacity});
  },
);
