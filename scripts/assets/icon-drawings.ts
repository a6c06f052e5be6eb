// Writes the paths of the vector drawings that the application shows through `IconAssets`.
// Run: npx tsx scripts/assets/icon-drawings.ts
import {writeFileSync} from 'node:fs';
import svgpath from 'svgpath';
import {phosphorPath} from './drawings';
import {type Shape, vectorIcons} from './vectorIcons';

const GRID = 256;

function pathOf(shape: Shape): string {
  // A path is taken in its own size; `scale` applies only to icons.
  if ('path' in shape) return compact(svgpath(shape.path));
  const scale = shape.scale ?? 1;
  // Scaling starts from the corner, so the margin moves the icon back to the middle: at a scale of
  // 0.5 it is 64 on each side.
  const margin = (GRID * (1 - scale)) / 2;
  return compact(svgpath(phosphorPath(shape.icon)).scale(scale).translate(margin, margin));
}

/**
 * Relative steps in whole units keep the generated strings short.
 */
const compact = (path: ReturnType<typeof svgpath>) => path.rel().round(0).toString();

const icons = Object.entries(vectorIcons).map(([key, {shapes, box}]) => {
  // A shape without a colour gets no `color` key at all, which the type `Drawing` allows.
  const paths = shapes.map(shape => ({
    d: pathOf(shape),
    ...(shape.color && {color: shape.color}),
  }));
  return `  ${key}: ${JSON.stringify({...(box && {box: box.join(' ')}), paths})},`;
});

writeFileSync(
  'src/theme/drawings.generated.ts',
  `// Written by scripts/assets/icon-drawings.ts.
export type Drawing = {box?: string; paths: {d: string; color?: string}[]};
export const drawings = {
${icons.join('\n')}
} satisfies Record<string, Drawing>;
`,
);
