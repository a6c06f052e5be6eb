// The props of the screens of classes.

export type ClassesParams = Record<never, never>;
