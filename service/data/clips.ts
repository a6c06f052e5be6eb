/*
 * Ties the name of each film to the icons that its still image is composed of and to its shape.
 * `satisfies` checks every entry but keeps the exact keys, from which the type of names is
 * derived.
 */
import type {Shape} from '../pictures';

/** Films in media/clips, with the small pictures that their still image is made of. */
export const clips = {
  bath: {icons: 'baby-light+bubbles', shape: 'wide'},
  lullaby: {icons: 'crescent-moon+star', shape: 'wide'},
  walk: {icons: 'pregnant-woman-light+seedling', shape: 'wide'},
  spoon: {icons: 'baby-medium-light+carrot', shape: 'tall'},
  stretch: {icons: 'pregnant-woman-light+seedling', shape: 'tall'},
  story: {icons: 'bear+open-book', shape: 'tall'},
  ball: {icons: 'boy-light+soccer-ball', shape: 'tall'},
  rain: {icons: 'girl-light+umbrella-with-rain-drops', shape: 'tall'},
  cooking: {icons: 'woman-cook-light+pot-of-food', shape: 'tall'},
} satisfies Record<string, {icons: string; shape: Shape}>;

/**
 * Grows by itself with each entry above.
 */
export type ClipName = keyof typeof clips;
