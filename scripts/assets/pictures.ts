// Draws the pictures of every file in `scenes/` into `assets/`.
// Run: npx tsx scripts/assets/pictures.ts [area, or part of a file name]
import {mkdirSync, readdirSync} from 'node:fs';
import {dirname, join} from 'node:path';
import sharp from 'sharp';
import type {Scene} from './scene';

async function write(file: string, {width, height, scale = 3, quality = 86, draw}: Scene) {
  const size = {width: Math.round(width * scale), height: Math.round(height * scale)};
  // Drawn larger first: filters leave jagged edges at the size they are drawn in.
  const finer = size.width > 600 ? 2 : 4;
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" width="${size.width * finer}" height="${size.height * finer}" viewBox="0 0 ${width} ${height}">${draw}</svg>`;
  const picture = sharp(Buffer.from(svg), {unlimited: true}).resize(size);
  const path = `assets/${file}`;
  mkdirSync(dirname(path), {recursive: true});
  if (file.endsWith('.png')) await picture.png({palette: true, effort: 10}).toFile(path);
  else if (file.endsWith('.jpg')) await picture.jpeg({quality, mozjpeg: true}).toFile(path);
  else await picture.webp({quality, effort: 6, smartSubsample: true}).toFile(path);
}

/** A ring that turns, for pictures that are on their way. */
async function writeLoadingRing(file: string) {
  const steps = 12;
  const frames = Array.from({length: steps}, (_, step) =>
    sharp(
      Buffer.from(`<svg xmlns="http://www.w3.org/2000/svg" width="120" height="120" viewBox="0 0 60 60">
        <rect width="60" height="60" fill="#FFF"/><g fill="none" stroke-width="4" stroke-linecap="round">
        <circle cx="30" cy="30" r="14" stroke="#FFE3EC"/>
        <path d="M30,16A14,14,0,0,1,44,30" stroke="#FE5588" transform="rotate(${(360 / steps) * step} 30 30)"/></g></svg>`),
    )
      .png()
      .toBuffer(),
  );
  await sharp(await Promise.all(frames), {join: {animated: true}})
    .gif({delay: Array(steps).fill(70), loop: 0, colours: 16})
    .toFile(`assets/${file}`);
}

const wanted = process.argv[2] ?? '';
for (const area of readdirSync(join(__dirname, 'scenes'))) {
  const {scenes}: {scenes: Record<string, Scene>} = require(`./scenes/${area}`);
  for (const [file, scene] of Object.entries(scenes)) {
    if (file.includes(wanted) || area === `${wanted}.ts`) write(file, scene);
  }
}
if ('imgs/image-loading.gif'.includes(wanted)) writeLoadingRing('imgs/image-loading.gif');
