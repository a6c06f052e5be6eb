// The glyphs of the icon fonts. `scripts/assets/glyphs.ts` says what each is drawn from.
import {icomoon, ionicons} from './glyphs.generated';

const fonts: Record<string, Record<string, number>> = {icomoon, Ionicons: ionicons};

export type IconFont = 'icomoon' | 'Ionicons';
export type GlyphName = keyof typeof icomoon;

/** The character that draws a glyph, or nothing when the font lacks it. */
export function glyphOf(name: string, font: IconFont = 'icomoon'): string {
  const code = fonts[font]?.[name];
  return code === undefined ? '' : String.fromCodePoint(code);
}
