/** The asynchronous store of texts. A read or a write may reject, for one when the disk is full. */
export type KeyValueStore = {
  getItem(key: string): Promise<string | null>;
  setItem(key: string, value: string): Promise<void>;
  removeItem(key: string): Promise<void>;
  getAllKeys(): Promise<string[]>;
  /** Calls back when another tab of the browser has written this entry. */
  onWrittenElsewhere(key: string, listener: () => void): () => void;
};
