/** Keeps white icons visible over a light video. */
export const iconShadow = 'drop-shadow(0 1px 2px rgba(0, 0, 0, 0.4))';
