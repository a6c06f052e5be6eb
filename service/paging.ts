/**
 * Cuts one page out of a list by the offset and limit texts of a query, at most 50 items long.
 */
export type PageQuery = {offset?: string; limit?: string};

const LARGEST_PAGE = 50;

/** The asked part of a list. */
export function pageOf<Item>(items: Item[], {offset, limit}: PageQuery, usualLimit = 20): Item[] {
  const start = Math.max(Number(offset) || 0, 0);
  // A limit that is absent, zero or no number gives way to usualLimit.
  return items.slice(start, start + Math.min(Number(limit) || usualLimit, LARGEST_PAGE));
}
