const WIDE = [16 / 9, 1.5, 1.25];

/** Width divided by height of the place of a video. Few of them let a feed look calm. */
export function frameRatio(ratio: number): number {
  if (ratio >= 1) return WIDE.find(step => ratio >= step) ?? 1;
  if (ratio > 0.8) return 1;
  return ratio > 2 / 3 ? 0.8 : 2 / 3;
}
