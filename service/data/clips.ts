/** Films in media/clips, with the small pictures that their still image is made of. */
export const clips = {
  bath: 'baby-light+bubbles',
  lullaby: 'crescent-moon+star',
  walk: 'pregnant-woman-light+seedling',
};

export type ClipName = keyof typeof clips;
