// What has to be there before the application can run or be tested: the right Node.js, the
// packages, a built browser application, a browser. Each step does nothing when all is in place.
import {existsSync, mkdirSync, readdirSync, readFileSync, statSync, writeFileSync} from 'node:fs';
import {createServer} from 'node:net';
import {delimiter, join} from 'node:path';
import {offlineExpo, run, stop} from './run.mjs';
import {settingsStamp} from './settings.cjs';

/** WEB_FOLDER names a folder of one's own, so that a build disturbs nobody else's. */
export const webFolder = process.env.WEB_FOLDER || 'build/web';
const buildStamp = `${webFolder}.json`;
const HEADLESS_SHELL = 'chromium-headless-shell';
const buildInputs = [
  'src',
  'assets',
  'public',
  'index.ts',
  'app.json',
  'app.config.js',
  'babel.config.js',
  'metro.config.js',
  'package-lock.json',
];

export function checkNode() {
  const major = Number(process.versions.node.split('.')[0]);
  if (major < 20) stop(`This needs Node.js 20 or newer; here is ${process.version}.`);
}

export const isFree = port =>
  new Promise(resolve => {
    const probe = createServer();
    probe.once('error', () => resolve(false));
    probe.listen(port, () => probe.close(() => resolve(true)));
  });

/** The port that PORT names, the first of as many as are needed. */
export async function choosePort({needed, command}) {
  const port = Number(process.env.PORT || 8080);
  const last = 65536 - needed;
  if (!Number.isInteger(port) || port < 1 || port > last) {
    stop(`PORT must be a number from 1 to ${last}; it is "${process.env.PORT}".`);
  }
  for (let candidate = port; candidate < port + needed; candidate++) {
    if (!(await isFree(candidate))) {
      stop(`Port ${candidate} is taken. Free it, or choose another: PORT=9090 ${command}`);
    }
  }
  return port;
}

export async function installPackages() {
  const installed = 'node_modules/.package-lock.json';
  if (existsSync(installed) && modified(installed) >= modified('package-lock.json')) return;
  console.log('Installing packages (a minute or two the first time) ...');
  const {code, output} = await run('npm', ['ci', '--no-audit', '--no-fund']);
  if (code !== 0) stop('The packages could not be installed. Is the network there?', output);
}

const modified = path => statSync(path).mtimeMs;

function newest(path) {
  if (!existsSync(path)) return 0;
  const own = modified(path);
  if (!statSync(path).isDirectory()) return own;
  return readdirSync(path).reduce(
    (latest, name) => Math.max(latest, newest(join(path, name))),
    own,
  );
}

/** Builds the browser application when a source or a setting changed since the last build. */
export async function buildWeb() {
  const stamp = JSON.stringify({
    settings: settingsStamp(),
    newest: Math.max(...buildInputs.map(newest)),
  });
  if (existsSync(buildStamp) && readFileSync(buildStamp, 'utf8') === stamp) return;
  console.log('Building the browser application (half a minute) ...');
  const {code, output} = await exportBundle('web', webFolder);
  if (code !== 0) stop('The browser application could not be built.', output);
  loadSharedCodeLater(join(webFolder, 'index.html'));
  writeFileSync(buildStamp, stamp);
}

/** What several later screens share need not hold up the first: src/platform/sharedCode fetches it. */
function loadSharedCodeLater(page) {
  const script = /<script src="([^"]+__common[^"]+)" defer><\/script>/;
  const html = readFileSync(page, 'utf8');
  writeFileSync(page, html.replace(script, '<meta name="shared-code" content="$1">'));
}

export function exportBundle(platform, folder) {
  mkdirSync('build', {recursive: true});
  const args = ['node_modules/expo/bin/cli', 'export', '-p', platform, '--output-dir', folder];
  return run(process.execPath, args, {env: offlineExpo});
}

/** Installs Chromium from the system's packages where there is none and it may. */
export async function installBrowser() {
  if (fullBrowser()) return;
  const mayInstall = process.getuid?.() === 0 && onPath('apt-get');
  if (!mayInstall) stop('The journeys need Chromium: install it, or name it in CHROMIUM.');
  console.log("Installing Chromium from the system's packages ...");
  await run('apt-get', ['update']);
  const {code, output} = await run('apt-get', ['install', '-y', 'chromium', HEADLESS_SHELL], {
    env: {DEBIAN_FRONTEND: 'noninteractive'},
  });
  if (code !== 0 || !fullBrowser()) stop('Chromium could not be installed.', output);
}

export const fullBrowser = () =>
  process.env.CHROMIUM ||
  ['chromium', 'chromium-browser', 'google-chrome'].map(onPath).find(Boolean);

/** The headless shell has no window of its own to draw, which saves a third of a journey's time. */
export const lightestBrowser = () =>
  process.env.CHROMIUM || onPath(HEADLESS_SHELL) || fullBrowser();

function onPath(name) {
  const folders = (process.env.PATH ?? '').split(delimiter);
  return folders.map(folder => join(folder, name)).find(path => existsSync(path));
}
