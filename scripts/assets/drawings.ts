// Reads the vector drawings that the pictures and glyphs are made from.
import {readFileSync} from 'node:fs';

/** "heart" is the outlined icon of the Phosphor set, "heart-fill" the solid one. */
export function phosphorPath(icon: string): string {
  const style = icon.endsWith('-fill') ? 'fill' : icon.endsWith('-bold') ? 'bold' : 'regular';
  return pathOf(`node_modules/@phosphor-icons/core/assets/${style}/${icon}.svg`);
}

export const ioniconPath = (icon: string) =>
  pathOf(`node_modules/ionicons/dist/ionicons/svg/${icon}.svg`);

function pathOf(file: string): string {
  const paths = [...readFileSync(file, 'utf8').matchAll(/<path d="([^"]+)"/g)];
  if (paths.length === 0) throw new Error(`No path in ${file}`);
  return paths.map(([, path]) => path).join('');
}
