/**
 * Keeps a part of a bottom sheet from screen readers. By itself the library names each part in
 * English, and makes the sheet one single element, in which nobody finds the buttons.
 */
export const UNSPOKEN = {
  accessible: false,
  accessibilityLabel: null,
  accessibilityRole: null,
} as const;
