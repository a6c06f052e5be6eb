// Photos and avatars of the community, composed of small pictures on a soft ground.
import {access} from 'node:fs/promises';
import {join} from 'node:path';
import sharp from 'sharp';
import {sum} from './numbers';

const SIZES = {
  avatar: [240, 240],
  tile: [400, 400],
  square: [900, 900],
  wide: [1080, 720],
  tall: [720, 1080],
  cover: [1080, 540],
  banner: [1200, 400],
} as const;

export type Shape = keyof typeof SIZES;
export const ratioOf = (shape: Shape): number => SIZES[shape][0] / SIZES[shape][1];

const GROUNDS = [
  ['#FFE3EC', '#FFC2D4'],
  ['#FFF1D6', '#FFD9A8'],
  ['#E0F4EC', '#B9E4D3'],
  ['#E3EEFF', '#BFD6FB'],
  ['#F0E8FF', '#D6C6F7'],
  ['#FFF0E8', '#FBCDB8'],
] as const;

/** Where each of one, two or three small pictures stands from the centre, in parts of the shorter side. */
const PLACES = [
  [{x: 0, y: 0, size: 0.72, turn: 0}],
  [
    {x: 0.24, y: 0.1, size: 0.42, turn: 8},
    {x: -0.16, y: -0.03, size: 0.62, turn: -4},
  ],
  [
    {x: -0.32, y: -0.18, size: 0.32, turn: -10},
    {x: 0.32, y: 0.16, size: 0.36, turn: 8},
    {x: 0, y: 0.02, size: 0.56, turn: 0},
  ],
];

const PAINTS = {pink: [247, 126, 170], blue: [74, 150, 238], yellow: [250, 204, 52]} as const;
export type Paint = keyof typeof PAINTS;
/** How much of a picture's contrast shows through a paint. */
const SHADING = 0.7;

const COLOUR = /_(\w+)/;
const NAME = new RegExp(
  `^[a-z0-9-]+(_(\\d{1,3}|${Object.keys(PAINTS).join('|')}))?(\\+[a-z0-9-]+)*$`,
);

const drawn = new Map<string, Promise<Buffer>>();

/**
 * `name` lists small pictures joined by "+"; undefined when one of them doesn't exist. "socks_90"
 * turns the colours of the first by 90 degrees, and "socks_pink" paints it pink.
 */
export async function drawPicture(name: string, shape: Shape): Promise<Buffer | undefined> {
  const icons = name.replace(COLOUR, '').split('+').slice(0, PLACES.length);
  const files = icons.map(icon => join(__dirname, 'data/media/icons', `${icon}.webp`));
  if (!NAME.test(name)) return undefined;
  try {
    await Promise.all(files.map(file => access(file)));
  } catch {
    return undefined;
  }
  const key = `${shape}/${name}`;
  const picture = drawn.get(key) ?? compose(files, shape, name);
  drawn.set(key, picture);
  return picture;
}

/** One small picture alone, without a ground or an edge. */
export const drawFigure = (icon: string): Promise<Buffer> =>
  sharp(join(__dirname, 'data/media/icons', `${icon}.webp`))
    .trim()
    .webp()
    .toBuffer();

/** A painted picture keeps its lights and shadows, which then lie around the paint. */
async function coloured(file: string, colour = '0') {
  if (!Object.hasOwn(PAINTS, colour)) return sharp(file).modulate({hue: Number(colour)});
  const sample = await sharp(file).resize(24, 24).ensureAlpha().raw().toBuffer();
  const solid = sample.filter((_, at) => at % 4 < 3 && (sample[at - (at % 4) + 3] ?? 0) > 200);
  const usual = sum([...solid]) / solid.length;
  const grey: [number, number, number] = [SHADING / 3, SHADING / 3, SHADING / 3];
  const offsets = PAINTS[colour as Paint].map(part => part - SHADING * usual);
  return sharp(file).recomb([grey, grey, grey]).linear([1, 1, 1], offsets);
}

async function compose(files: string[], shape: Shape, name: string): Promise<Buffer> {
  const [width, height] = SIZES[shape];
  const unit = Math.min(width, height);
  const places = PLACES[files.length - 1] ?? [];
  // The first picture named is the main one, and stands in front.
  const layers = await Promise.all(
    [...files].reverse().map(async (file, index) => {
      const {x, y, size, turn} = places[index] ?? {x: 0, y: 0, size: 0.5, turn: 0};
      const side = Math.round(size * unit);
      const colour = index === files.length - 1 ? COLOUR.exec(name)?.[1] : undefined;
      const input = await (await coloured(file, colour))
        .resize(side, side)
        .rotate(turn, {background: {r: 0, g: 0, b: 0, alpha: 0}})
        .toBuffer({resolveWithObject: true});
      return {
        input: input.data,
        left: Math.round(width / 2 + x * unit - input.info.width / 2),
        top: Math.round(height / 2 + y * unit - input.info.height / 2),
      };
    }),
  );
  return sharp(Buffer.from(ground(width, height, name)))
    .composite(layers)
    .webp({quality: 80, effort: 1})
    .toBuffer();
}

function ground(width: number, height: number, name: string): string {
  const seed = [...name].reduce((sum, letter) => (sum * 31 + letter.charCodeAt(0)) % 9973, 7);
  const [light, deep] = GROUNDS[seed % GROUNDS.length] ?? GROUNDS[0];
  const spot = (index: number) => {
    const x = ((seed * (index + 3) * 37) % 100) / 100;
    const y = ((seed * (index + 5) * 53) % 100) / 100;
    const radius = (0.02 + (index % 4) * 0.012) * height;
    return `<circle cx="${x * width}" cy="${y * height}" r="${radius}" fill="#fff" opacity=".45"/>`;
  };
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}">
    <defs><radialGradient id="g" cx=".35" cy=".25" r="1">
      <stop offset="0" stop-color="${light}"/><stop offset="1" stop-color="${deep}"/>
    </radialGradient></defs>
    <rect width="100%" height="100%" fill="url(#g)"/>
    <circle cx="${width * 0.5}" cy="${height / 2}" r="${Math.min(width, height) * 0.42}" fill="#fff" opacity=".35"/>
    ${Array.from({length: 9}, (_, index) => spot(index)).join('')}
  </svg>`;
}
