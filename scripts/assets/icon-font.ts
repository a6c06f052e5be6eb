// Draws the icon fonts of `assets/fonts` and writes the tables that name their glyphs.
// Run: npx tsx scripts/assets/icon-font.ts
import {writeFileSync} from 'node:fs';
import svg2ttf from 'svg2ttf';
import svgpath from 'svgpath';
import {ioniconPath, phosphorPath} from './drawings';
import {type Glyph, icomoon, ionicons} from './glyphs';

const FIRST_CODE = 0xe903;
const EM = 1024;
// The line box of a glyph is its grid, so it stands in the middle of its line.
const DESCENT = 64;

/** A glyph on the font's grid, which grows downwards like that of a drawing. */
type Drawing = {name: string; code: number; path: string};

const onGrid = (path: string, grid: number) =>
  svgpath(path)
    .abs()
    .scale(EM / grid)
    .round(0)
    .toString();

/** Gives the glyphs that ask for no code the free ones, in order. */
function draw(glyphs: Glyph[]): Drawing[] {
  const taken = new Set(glyphs.map(glyph => glyph.code));
  let next = FIRST_CODE;
  const nextFree = () => {
    while (taken.has(next)) next += 1;
    return next++;
  };
  return glyphs.map(glyph => ({
    name: glyph.name,
    code: glyph.code ?? nextFree(),
    path: onGrid('path' in glyph ? glyph.path : phosphorPath(glyph.icon), 256),
  }));
}

function writeFont(family: string, drawings: Drawing[]) {
  const glyphs = drawings.map(({name, code, path}) => {
    const upright = svgpath(path)
      .scale(1, -1)
      .translate(0, EM - DESCENT);
    return `<glyph glyph-name="${name}" unicode="&#x${code.toString(16)};" d="${upright}"/>`;
  });
  const font = `<svg xmlns="http://www.w3.org/2000/svg"><defs>
    <font id="${family}" horiz-adv-x="${EM}">
      <font-face font-family="${family}" units-per-em="${EM}" ascent="${EM - DESCENT}" descent="${-DESCENT}"/>
      <missing-glyph/>${glyphs.join('')}
    </font></defs></svg>`;
  writeFileSync(`assets/fonts/${family}.ttf`, svg2ttf(font, {ts: 0}).buffer);
}

/** The description that icon-font tools read and write. */
function selectionOf(drawings: Drawing[]) {
  const cakeLayers = drawings.filter(({name}) => name.startsWith('ic-cake'));
  const single = drawings.filter(({name}) => name !== 'ic-cake-surface');
  const icons = single.map(({name, code, path}, index) => {
    const layers = name === 'ic-cake' ? cakeLayers : [{code, path}];
    return {
      icon: {paths: layers.map(layer => layer.path), attrs: layers.map(() => ({})), tags: [name]},
      attrs: layers.map(() => ({})),
      properties: {
        order: index + 1,
        id: index,
        name,
        prevSize: 32,
        code,
        ...(layers.length > 1 && {codes: layers.map(layer => layer.code)}),
      },
      setIdx: 0,
      setId: 0,
      iconIdx: index,
    };
  });
  return {
    IcoMoonType: 'selection',
    icons,
    height: EM,
    metadata: {name: 'icomoon'},
    preferences: {
      fontPref: {metadata: {fontFamily: 'icomoon'}, metrics: {emSize: EM, baseline: 6.25}},
    },
  };
}

const codesOf = (drawings: Drawing[]) =>
  Object.fromEntries(drawings.map(({name, code}) => [name, code]));

const icomoonDrawings = draw(icomoon);
const ioniconDrawings = ionicons.map((name, index) => ({
  name,
  code: FIRST_CODE + index,
  path: onGrid(ioniconPath(name), 512),
}));

writeFont('icomoon', icomoonDrawings);
writeFont('Ionicons', ioniconDrawings);
writeFileSync('assets/fonts/icomoon.json', `${JSON.stringify(selectionOf(icomoonDrawings))}\n`);
writeFileSync(
  'src/theme/glyphs.generated.ts',
  `// Written by scripts/assets/icon-font.ts: the code points of the icon fonts.
export const icomoon = ${JSON.stringify(codesOf(icomoonDrawings), null, 2)};
export const ionicons = ${JSON.stringify(codesOf(ioniconDrawings), null, 2)};
`,
);
