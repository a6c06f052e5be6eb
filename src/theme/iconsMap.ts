// The icons of the top bar, ready before the first screen is set up.
import type {GlyphImage} from '@/platform/navigation/types';
import {sleep} from '@/utils/timing';
import {theme} from './constants';
import {glyphOf, type IconFont} from './iconFont';
import {loadFonts} from './loadFonts';

const topBarIcons: [name: string, font: IconFont, size: number][] = [
  ['ios-share', 'Ionicons', 24],
  ['md-close', 'Ionicons', 24],
  ['ios-menu', 'Ionicons', 24],
  ['md-menu', 'Ionicons', 24],
  ['ic-chevron-left', 'icomoon', 24],
  ['md-arrow-back', 'Ionicons', 28],
  ['ios-close', 'Ionicons', 40],
  ['ios-more', 'Ionicons', 24],
  ['ic-share', 'icomoon', 24],
  ['ic-chat', 'icomoon', 24],
  ['ic-align', 'icomoon', 24],
];

/** On a slow line the icons are set up all the same; each draws itself when its font arrives. */
const PATIENCE = 2000;

/** Empty until `iconsLoader` has resolved. */
export const iconsMap: Record<string, GlyphImage> = {};

async function loadIcons(): Promise<true> {
  await Promise.race([loadFonts(), sleep(PATIENCE)]);
  for (const [name, fontFamily, size] of topBarIcons) {
    const glyph = glyphOf(name, fontFamily);
    iconsMap[name] = {glyph, fontFamily, size, color: theme.SECONDARY_TEXT_COLOR};
  }
  return true;
}

export const iconsLoader = loadIcons();
// Start-up waits for it and hears of a failure there; nobody else has to.
iconsLoader.catch(() => {});
