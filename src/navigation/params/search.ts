// The props of the screens of search.

export type SearchParams = Record<never, never>;
