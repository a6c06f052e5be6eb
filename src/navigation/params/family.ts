// The props of the screens of children, pregnancy and their assistants.

export type FamilyParams = Record<never, never>;
