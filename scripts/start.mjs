// npm start: installs what is missing, builds the browser application when its sources changed,
// and starts the local service, which serves it.
import {spawn} from 'node:child_process';
import {buildWeb, checkNode, choosePort, installPackages} from './lib/prepare.mjs';

checkNode();
const port = await choosePort({needed: 2, command: 'npm start'});
await installPackages();
await buildWeb();

const service = spawn(process.execPath, ['--import', 'tsx', 'service/main.ts'], {
  env: {...process.env, PORT: String(port)},
  stdio: 'inherit',
});
for (const signal of ['SIGINT', 'SIGTERM']) process.on(signal, () => service.kill(signal));
service.on('exit', code => process.exit(code ?? 0));
