import type {ScreenOptions} from '../types';

type Group = Record<string, unknown>;

const isGroup = (value: unknown): value is Group =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** Icons, buttons and animations are values: a given one replaces the one below it whole. */
const WHOLE = new Set(['icon', 'selectedIcon', 'alpha']);

function layOver(below: Group, above: Group): Group {
  const merged = {...below};
  for (const [field, value] of Object.entries(above)) {
    if (value === undefined) continue;
    const under = merged[field];
    merged[field] =
      isGroup(value) && isGroup(under) && !WHOLE.has(field) ? layOver(under, value) : value;
  }
  return merged;
}

/** Lays options over each other field by field, the last one on top. */
export function mergeOptions(...layers: (ScreenOptions | undefined)[]): ScreenOptions {
  return layers.reduce<ScreenOptions>(
    (below, above) => (above ? (layOver(below, above) as ScreenOptions) : below),
    {},
  );
}
