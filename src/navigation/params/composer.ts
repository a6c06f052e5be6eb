// The props of the screens of the post composer.

export type ComposerParams = Record<never, never>;
