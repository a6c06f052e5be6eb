// Draws the small pictures that photos and avatars are composed of, each once:
//   npx tsx service/data/media/makeIcons.ts baby-bottle teddy-bear
// The names are those of @iconify-json/fluent-emoji, and of our own drawings.
import {readFileSync} from 'node:fs';
import {createRequire} from 'node:module';
import {join} from 'node:path';
import sharp from 'sharp';
import {drawings} from './drawings';

const SIZE = 320;

const source = createRequire(__filename).resolve('@iconify-json/fluent-emoji/icons.json');
const {icons, width, height} = JSON.parse(readFileSync(source, 'utf8'));

async function makeIcon(name: string) {
  const body = drawings[name] ?? icons[name]?.body;
  if (!body) throw new Error(`There is no picture named ${name}.`);
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} ${height}">${body}</svg>`;
  await sharp(Buffer.from(svg), {density: (72 * SIZE) / width})
    .resize(SIZE, SIZE)
    .webp({quality: 78, alphaQuality: 85})
    .toFile(join(__dirname, 'icons', `${name}.webp`));
}

Promise.all(process.argv.slice(2).map(makeIcon));
