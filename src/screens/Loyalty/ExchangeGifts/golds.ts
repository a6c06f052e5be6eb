/** The page fades through these from top to bottom; each section lies between two of them. */
export const GOLDS = ['#FFC400', '#F2CC4C', '#F2DE9E', '#F1EDDC'] as const;
