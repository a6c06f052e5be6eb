/** active: takes the touches; behind: seen but not to be touched; hidden: covered whole. */
export type Presence = 'active' | 'behind' | 'hidden';

/** For layers that stand on each other, bottom first: what the ones above leave of each. */
export function presencesOf(layers: {isLeaving: boolean; covers: boolean}[]): Presence[] {
  let isTaken = false;
  let isCovered = false;
  return layers
    .map((_, index) => layers[layers.length - 1 - index])
    .map(layer => {
      const presence = isCovered ? 'hidden' : isTaken || layer?.isLeaving ? 'behind' : 'active';
      isTaken ||= !layer?.isLeaving;
      isCovered ||= !!layer?.covers;
      return presence;
    })
    .reverse();
}
