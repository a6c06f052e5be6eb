// npm run bench: how fast the application is on a slow phone. Builds it first where needed.
import {buildWeb, checkNode, findBrowser, installPackages} from './lib/prepare.mjs';
import {run} from './lib/run.mjs';

checkNode();
await installPackages();
await buildWeb();
const browser = await findBrowser();
console.log('Measuring with the processor slowed four times ...\n');
const {code} = await run(process.execPath, ['--import', 'tsx', 'scripts/measure.mts'], {
  env: {CHROMIUM: browser},
  show: true,
});
process.exit(code);
