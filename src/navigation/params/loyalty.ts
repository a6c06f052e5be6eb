// The props of the screens of points and rewards.

export type LoyaltyParams = Record<never, never>;
