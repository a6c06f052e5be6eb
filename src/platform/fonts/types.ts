/** Font files by family name, each as `require` gives it. */
export type FontFiles = Record<string, number>;

/**
 * Makes the faces available under their family names. Resolves when those of `first` can be drawn;
 * a browser fetches each of the others when a text first uses it, and writes with the first of
 * `first` until then.
 */
export type LoadFontFiles = (fonts: {first: FontFiles; others: FontFiles}) => Promise<void>;
