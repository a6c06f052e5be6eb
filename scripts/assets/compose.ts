// The pieces that pictures are put together from, as SVG text. Sizes are in points; a piece is
// placed by its centre.
import fluentEmoji from '@iconify-json/fluent-emoji/icons.json';
import {phosphorPath} from './drawings';

type Place = {x: number; y: number; size: number; turn?: number; opacity?: number};

export const palette = {
  pink: '#FE5588',
  rose: '#F48FB1',
  blush: '#FFE3EC',
  cream: '#FFF3E0',
  sky: '#E1F5FE',
  white: '#FFFFFF',
  ink: '#263238',
  grey: '#90A4AE',
};

const placed = (inner: string, grid: number, {x, y, size, turn = 0, opacity = 1}: Place) =>
  `<g transform="translate(${x} ${y}) rotate(${turn}) scale(${size / grid}) translate(${-grid / 2} ${-grid / 2})" opacity="${opacity}">${inner}</g>`;

const {
  icons,
  aliases,
}: {
  icons: Record<string, {body: string}>;
  aliases: Record<string, {parent: string}>;
} = fluentEmoji;

/** The set dresses people in purple and green; ours wear the brand's pink and a baby's blue. */
function inOurColours(body: string): string {
  return body.replace(/#[0-9a-f]{6}\b/gi, colour => {
    const [red = 0, green = 0, blue = 0] = [1, 3, 5].map(at =>
      Number.parseInt(colour.slice(at, at + 2), 16),
    );
    const hex = (...parts: number[]) =>
      `#${parts.map(part => Math.round(Math.min(part, 255)).toString(16).padStart(2, '0')).join('')}`;
    const isPurple = blue > 140 && blue > red * 1.1 && red > green && blue - green > 50;
    if (isPurple) return hex(blue * 0.6 + 100, green * 0.75 + 30, red * 0.55 + 75);
    const isGreen = green > 120 && green > red * 1.5 && green > blue * 1.2;
    if (isGreen) return hex(red * 0.7 + 90, green * 0.5 + 110, 245);
    return colour;
  });
}

export function emoji(name: string, place: Place, options?: {recolour: boolean}): string {
  const body = (icons[name] ?? icons[aliases[name]?.parent ?? ''])?.body;
  if (!body) throw new Error(`No emoji ${name}`);
  return placed(options?.recolour ? inOurColours(body) : body, 32, place);
}

/** An icon of the Phosphor set in one colour. */
export const icon = (name: string, color: string, place: Place) =>
  placed(`<path d="${phosphorPath(name)}" fill="${color}"/>`, 256, place);

export const dot = (x: number, y: number, radius: number, color: string, opacity = 1) =>
  `<circle cx="${x}" cy="${y}" r="${radius}" fill="${color}" opacity="${opacity}"/>`;

/** The soft, uneven ground that an object stands on. */
export const ground = (width: number, height: number, color: string) =>
  `<path transform="scale(${width / 100} ${height / 100})" fill="${color}"
    d="M51,3C72,1,95,16,97,44S86,96,54,97,4,82,3,52,28,5,51,3Z"/>`;

export const heart = (color: string, place: Place) => icon('heart-fill', color, place);

/** The mark of the application: a heart that carries a smaller one. */
export const mark = (outer: string, inner: string, {x, y, size}: Place) =>
  heart(outer, {x, y, size}) +
  heart(inner, {x: x + size * 0.09, y: y + size * 0.05, size: size * 0.42});

export const fade = (id: string, from: string, to: string) =>
  `<linearGradient id="${id}" x1="0" y1="0" x2="0" y2="1"><stop stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient>`;

/** Fills the picture with a colour that fades into another. */
export const backdrop = (width: number, height: number, from: string, to: string) =>
  `<defs>${fade('sky', from, to)}</defs><rect width="${width}" height="${height}" fill="url(#sky)"/>`;
