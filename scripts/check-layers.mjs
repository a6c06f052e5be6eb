// Keeps the layers of src/ apart: an import goes down this list or stays in its folder, and only
// the platform folder knows the libraries of the device. The areas of src/screens don't import each
// other, and nobody imports the helpers' index, which would load all that it names. Types may be
// imported from anywhere.
import {readdirSync, readFileSync} from 'node:fs';
import {dirname, join, normalize} from 'node:path';

// From top to bottom. A file belongs to the longest entry that its path begins with.
const layers = [
  ['src/testing'],
  ['src/app'],
  ['src/screens'],
  ['src/utils/index.ts'],
  ['src/components'],
  ['src/store'],
  ['src/navigation'],
  ['src/analytics', 'src/utils/helpers'],
  ['src/api'],
  ['src/session', 'src/config'],
  ['src/theme'],
  ['src/utils'],
  ['src/platform'],
  ['app.json'],
];

const drawingLibraries = ['expo-image', 'expo-linear-gradient'];
const deviceLibrary =
  /^(expo-|@react-native-async-storage|react-native-(mmkv|webview|screens|nitro)|socket\.io)/;

const levelOf = new Map(layers.flatMap((group, level) => group.map(path => [path, level])));

function layerOf(file) {
  const candidates = [...levelOf.keys()].filter(
    path => file === path || file.startsWith(`${path}/`) || file.startsWith(`${path}.`),
  );
  return candidates.sort((a, b) => b.length - a.length)[0];
}

function filesIn(folder) {
  return readdirSync(folder, {withFileTypes: true}).flatMap(entry => {
    const path = join(folder, entry.name);
    if (entry.isDirectory()) return filesIn(path);
    return /\.tsx?$/.test(entry.name) && !/\.test\.tsx?$/.test(entry.name) ? [path] : [];
  });
}

/** The modules whose code a file loads; `import type` and `export type` load none. */
function importsOf(file) {
  const text = readFileSync(file, 'utf8');
  const statements = text.matchAll(
    /^(?:import|export)\s+(?!type\b)[^'";]*?from\s+['"]([^'"]+)['"]|^import\s+['"]([^'"]+)['"]|\bimport\(\s*['"]([^'"]+)['"]/gm,
  );
  return [...statements].map(match => match[1] ?? match[2] ?? match[3]);
}

const screenAreaOf = path => /^src\/screens\/([^/]+)/.exec(path)?.[1];

const faults = [];
for (const file of filesIn('src')) {
  const own = layerOf(file);
  for (const name of importsOf(file)) {
    if (deviceLibrary.test(name) && !drawingLibraries.includes(name) && own !== 'src/platform') {
      faults.push(`${file} uses ${name}: reach the device through src/platform`);
    }
    const target = name.startsWith('@/')
      ? `src/${name.slice(2)}`
      : name.startsWith('.') && normalize(join(dirname(file), name));
    if (!target) continue;
    if (/^src\/utils(\/index)?$/.test(target)) {
      faults.push(`${file} imports ${name}: import the module that defines the helper`);
    }
    if (screenAreaOf(file) && screenAreaOf(target) && screenAreaOf(file) !== screenAreaOf(target)) {
      faults.push(`${file} imports ${name}: what two areas draw belongs in src/components`);
    }
    const other = layerOf(target);
    if (!own || !other) faults.push(`${file} imports ${name}: no layer is named for one of them`);
    else if (levelOf.get(other) < levelOf.get(own)) {
      faults.push(`${file} imports ${name}: ${other} lies above ${own}`);
    }
  }
}

if (faults.length > 0) {
  console.log(faults.join('\n'));
  process.exit(1);
}
