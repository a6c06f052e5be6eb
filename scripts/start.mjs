// npm start: installs what is missing, builds the browser application when its sources changed,
// and starts the local service, which serves it.
import {spawn} from 'node:child_process';
import {createServer} from 'node:net';
import {buildWeb, checkNode, installPackages} from './lib/prepare.mjs';
import {stop} from './lib/run.mjs';

const port = Number(process.env.PORT || 8080);
if (!Number.isInteger(port) || port < 1 || port > 65534) {
  stop(`PORT must be a number from 1 to 65534; it is "${process.env.PORT}".`);
}

const isFree = candidate =>
  new Promise(resolve => {
    const probe = createServer();
    probe.once('error', () => resolve(false));
    probe.listen(candidate, () => probe.close(() => resolve(true)));
  });

checkNode();
for (const candidate of [port, port + 1]) {
  if (!(await isFree(candidate))) {
    stop(`Port ${candidate} is taken. Free it, or choose another: PORT=9090 npm start`);
  }
}
await installPackages();
await buildWeb();

const service = spawn(process.execPath, ['--import', 'tsx', 'service/main.ts'], {
  env: {...process.env, PORT: String(port)},
  stdio: 'inherit',
});
for (const signal of ['SIGINT', 'SIGTERM']) process.on(signal, () => service.kill(signal));
service.on('exit', code => process.exit(code ?? 0));
