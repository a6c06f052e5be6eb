// The props of the screens of the home feed.

export type FeedParams = Record<never, never>;
