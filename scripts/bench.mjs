// npm run bench: how fast the application is on a slow phone. Builds it first where needed.
import {buildWeb, checkNode, installBrowser, installPackages} from './lib/prepare.mjs';
import {run} from './lib/run.mjs';

checkNode();
await installPackages();
await buildWeb();
await installBrowser();
console.log('Measuring with the processor slowed four times ...\n');
const args = ['--import', 'tsx', 'scripts/bench/index.ts', ...process.argv.slice(2)];
const {code} = await run(process.execPath, args, {
  show: true,
});
process.exit(code);
