// Cuts the Roboto faces down to the letters of Vietnamese and its Latin neighbours.
// Run: npx tsx scripts/assets/text-fonts.ts
import {readFileSync, writeFileSync} from 'node:fs';
import subsetFont from 'subset-font';

const faces = {
  'Roboto-Light': '300Light',
  'Roboto-Regular': '400Regular',
  'Roboto-Medium': '500Medium',
  'Roboto-SemiBold': '600SemiBold',
  'Roboto-Bold': '700Bold',
  'Roboto-Black': '900Black',
};

const ranges: [number, number][] = [
  [0x20, 0x7e], // ASCII
  [0xa0, 0xff], // Latin letters with marks
  [0x1a0, 0x1b0], // ơ, ư
  [0x250, 0x2ff], // phonetic letters and signs
  [0x300, 0x309], // combining tone marks
  [0x323, 0x323],
  [0x1ea0, 0x1ef9], // Vietnamese letters with tones
  [0x2010, 0x2044], // dashes, quotation marks, bullet, ellipsis
  [0x20ab, 0x20ac], // ₫, €
  [0x2190, 0x2193], // arrows
  [0x2212, 0x2265], // signs of arithmetic
];
const letters = ranges
  .flatMap(([first, last]) => Array.from({length: last - first + 1}, (_, i) => first + i))
  .map(code => String.fromCodePoint(code))
  .concat([...'ăĂđĐĩĨũŨŋ'])
  .join('');

async function cut(name: string, weight: string) {
  const file = `node_modules/@expo-google-fonts/roboto/${weight}/Roboto_${weight}.ttf`;
  const subset = await subsetFont(readFileSync(file), letters, {
    targetFormat: 'truetype',
    noHinting: true,
    keepFeatures: ['ccmp', 'kern', 'locl', 'mark', 'mkmk'],
  });
  writeFileSync(`assets/fonts/${name}.ttf`, subset);
}

for (const [name, weight] of Object.entries(faces)) cut(name, weight);
