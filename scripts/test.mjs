// npm test: everything that CI runs. Independent checks run side by side; the journeys follow,
// in a real browser, against the application that was just built.
import {readdirSync, readFileSync} from 'node:fs';
import {buildWeb, checkNode, exportBundle, findBrowser, installPackages} from './lib/prepare.mjs';
import {run, stop} from './lib/run.mjs';

const node = process.execPath;
const unitReport = 'build/unit-tests.json';
const failed = [];
const total = {passed: 0, failed: 0};

async function check(name, work) {
  const start = Date.now();
  const {code, output} = await work();
  const seconds = Math.round((Date.now() - start) / 1000);
  console.log(`${code === 0 ? 'ok    ' : 'FAILED'} ${name} (${seconds} s)`);
  if (code === 0) return;
  failed.push(name);
  console.log(output.trimEnd());
}

async function unitTests() {
  const args = ['node_modules/jest/bin/jest.js', '--json', `--outputFile=${unitReport}`];
  const result = await run(node, args);
  try {
    const report = JSON.parse(readFileSync(unitReport, 'utf8'));
    total.passed += report.numPassedTests;
    total.failed += report.numFailedTests + report.numRuntimeErrorTestSuites;
  } catch {
    total.failed += 1;
  }
  return result;
}

async function journeys(browser) {
  const files = readdirSync('e2e').filter(name => name.endsWith('.test.ts'));
  const args = ['--import', 'tsx', '--test', '--test-concurrency=4', '--test-reporter=spec'];
  const result = await run(node, [...args, ...files.map(name => `e2e/${name}`)], {
    env: {CHROMIUM: browser},
  });
  const count = word => Number(result.output.match(new RegExp(`^ℹ ${word} (\\d+)`, 'm'))?.[1] ?? 0);
  total.passed += count('pass');
  total.failed += count('fail');
  return result;
}

checkNode();
await installPackages();
const browser = await findBrowser();
console.log('Checking ...');
await Promise.all([
  check('types', () => run(node, ['node_modules/typescript/bin/tsc', '--noEmit'])),
  check('lint', () =>
    run(node, ['node_modules/@biomejs/biome/bin/biome', 'check', '--error-on-warnings', '.']),
  ),
  check('layers', () => run(node, ['scripts/check-layers.mjs'])),
  check('bundle for Android', () => exportBundle('android', 'build/android')),
  buildWeb(),
]);
await check('unit tests', unitTests);
await check('journeys in a browser', () => journeys(browser));

const left = await run(node, ['--import', 'tsx', 'scripts/what-is-left.ts']);
console.log(`\n${left.output.trim()}`);
console.log(`\n${total.passed} passed, ${total.failed} failed`);
if (failed.length > 0) stop(`Failed: ${failed.join(', ')}.`);
