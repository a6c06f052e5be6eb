/** A phone has no menu key. */
export const menuKey = (_open: () => void) => ({});
