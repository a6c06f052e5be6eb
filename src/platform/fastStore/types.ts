/** The synchronous store of texts and booleans. A write throws when the store is full. */
export type FastStore = {
  set(key: string, value: string | boolean): void;
  /** Nothing when the key is absent or holds a boolean. */
  getString(key: string): string | undefined;
  /** Nothing when the key is absent or holds a text. */
  getBoolean(key: string): boolean | undefined;
  delete(key: string): void;
  getAllKeys(): string[];
};
