/** The system's store for secrets. Keys hold letters, digits, ".", "-" and "_" only. */
export type SecureStore = {
  /** False in a browser, which has no such store: reads give null there and writes reject. */
  isAvailable: boolean;
  get(key: string): Promise<string | null>;
  set(key: string, value: string): Promise<void>;
  delete(key: string): Promise<void>;
};
