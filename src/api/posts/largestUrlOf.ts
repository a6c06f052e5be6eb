import type {PostImage} from './records';

/** For the viewer, where a photo is zoomed. */
export const largestUrlOf = (image?: PostImage | null) =>
  image?.full_url || image?.bigger_url || image?.url || '';
