/** Font files by family name, each as `require` gives it. */
export type FontFiles = Record<string, number>;

type Fonts = {
  /** What the first screen can't do without. */
  first: FontFiles;
  /** What nearly every other screen uses. */
  next: FontFiles;
  others: FontFiles;
};

/**
 * Makes the faces available under their family names. Resolves when those of `first` can be drawn;
 * a browser fetches those of `next` then, and each of the others when a text first uses it. It writes
 * with the first of `first` until they are there.
 */
export type LoadFontFiles = (fonts: Fonts) => Promise<void>;
