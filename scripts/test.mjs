// npm test: everything that CI runs. Independent checks run side by side; the journeys follow,
// in a real browser, against the application that was just built.
import {readFileSync} from 'node:fs';
import {
  buildWeb,
  checkNode,
  exportBundle,
  installBrowser,
  installPackages,
} from './lib/prepare.mjs';
import {run, stop} from './lib/run.mjs';

/**
 * Every child process runs under the very Node that runs this script, whatever `node` the PATH
 * would find.
 */
const node = process.execPath;
const failed = [];
const unsteady = [];
/**
 * Counts single tests, as read from the three JSON reports. Types, lint, layers and the bundle add
 * nothing here; when they fail, they show up in `failed` alone.
 */
const total = {passed: 0, failed: 0};

/**
 * `work` resolves to an exit code and the output. A failing code is noted and not thrown, so the
 * checks beside it still run to their end and report. The output is printed only after a failure;
 * a passing check leaves one line.
 */
async function check(name, work) {
  const start = Date.now();
  const {code, output} = await work();
  const seconds = Math.round((Date.now() - start) / 1000);
  console.log(`${code === 0 ? 'ok    ' : 'FAILED'} ${name} (${seconds} s)`);
  if (code === 0) return;
  failed.push(name);
  console.log(output.trimEnd());
}

/**
 * Whether the run passed is told by the exit code in `result`; the report file only feeds the
 * totals.
 */
async function jestTests(config, reportFile) {
  const args = ['--config', config, '--json', `--outputFile=${reportFile}`];
  const result = await run(node, ['node_modules/jest/bin/jest.js', ...args]);
  try {
    const report = JSON.parse(readFileSync(reportFile, 'utf8'));
    total.passed += report.numPassedTests;
    // A suite that crashes while loading has no failed tests to count, so it counts as one failure
    // itself: 2 failed tests and 1 such suite add 3.
    total.failed += report.numFailedTests + report.numRuntimeErrorTestSuites;
  } catch {
    // Without a readable report nothing is known about single tests. One failure is added so that
    // the summary can't end with "0 failed".
    total.failed += 1;
  }
  return result;
}

/** The journeys of a report's suite, and of all that lie in it. */
const journeysOf = ({specs = [], suites = []}) => [...specs, ...suites.flatMap(journeysOf)];

async function journeys() {
  // The process id keeps the reports of two runs at the same time apart.
  const folder = `build/journeys/${process.pid}`;
  const reportFile = `${folder}/report.json`;
  const args = ['node_modules/@playwright/test/cli.js', 'test', '--quiet', '--reporter=dot,json'];
  console.log('Journeys in a browser, a dot each: some ten minutes ...');
  const {code} = await run(node, args, {
    env: {JOURNEYS_FOLDER: folder, PLAYWRIGHT_JSON_OUTPUT_FILE: reportFile},
    show: true,
  });
  try {
    const report = JSON.parse(readFileSync(reportFile, 'utf8'));
    // A flaky journey failed first and passed on a retry. It counts as passed here and is listed
    // by name below, without failing the run.
    total.passed += report.stats.expected + report.stats.flaky;
    // `report.errors` holds what went wrong outside any single test, which `stats` doesn't count.
    total.failed += report.stats.unexpected + report.errors.length;
    for (const {file, line, title, tests} of journeysOf(report)) {
      if (tests.some(({status}) => status === 'flaky'))
        unsteady.push(`e2e/${file}:${line} ${title}`);
    }
  } catch {
    total.failed += 1;
  }
  return {code, output: ''};
}

checkNode();
await installPackages();
await installBrowser();
console.log('Checking ...');
// The journeys need the finished web build, so nothing below starts before all of these have
// settled well. `buildWeb` isn't wrapped in `check`: if it rejects, the script ends here.
await Promise.all([
  check('types', () => run(node, ['node_modules/typescript/bin/tsc', '--noEmit'])),
  check('lint', () =>
    run(node, ['node_modules/@biomejs/biome/bin/biome', 'check', '--error-on-warnings', '.']),
  ),
  check('layers', () => run(node, ['scripts/check-layers.mjs'])),
  check('bundle for Android', () => exportBundle('android', 'build/android')),
  buildWeb(),
]);
await check('unit tests', () => jestTests('jest.config.js', 'build/unit-tests.json'));
await check('the phone side', () => jestTests('jest.phone.config.js', 'build/phone-tests.json'));
await check('journeys in a browser', journeys);

if (unsteady.length > 0) {
  console.log('\nThese journeys passed only when tried again. Their traces are in build/journeys:');
  for (const journey of unsteady) console.log(`  ${journey}`);
}
console.log(`\n${total.passed} passed, ${total.failed} failed`);
// Comes last, so that the list of unsteady journeys and the totals are printed before the script
// stops with a failure.
if (failed.length > 0) stop(`Failed: ${failed.join(', ')}.`);
