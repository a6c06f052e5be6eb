/** A phone has no keys to turn pictures with. */
export const useArrowKeys = (_turn: (by: 1 | -1) => void): void => {};
