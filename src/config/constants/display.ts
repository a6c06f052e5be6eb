/** Width to height; the frame of a post's photo stays between `landscape` and `banner`. */
export const IMAGE_RATIO = {
  square: 1,
  landscape: 0.75,
  portrait: 4 / 3,
  banner: 16 / 9,
} as const;
