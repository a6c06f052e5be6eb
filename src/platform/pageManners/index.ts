/** A phone has none to change. */
export {};
