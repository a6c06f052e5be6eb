// npm run dev: the application in a browser with live reload, beside the local service, which starts
// anew whenever its own code changes.
import {spawn} from 'node:child_process';
import {checkNode, choosePort, installPackages} from './lib/prepare.mjs';

checkNode();
const port = await choosePort({needed: 3, command: 'npm run dev'});
const pagePort = port + 2;
const serviceAddress = `http://localhost:${port}`;
await installPackages();

const service = spawn(
  process.execPath,
  ['node_modules/tsx/dist/cli.mjs', 'watch', '--clear-screen=false', 'service/main.ts'],
  {
    env: {...process.env, PORT: String(port), PAGE_PORT: String(pagePort)},
    // The keys pressed here are for the other program.
    stdio: ['ignore', 'inherit', 'inherit'],
  },
);
const page = spawn(
  process.execPath,
  ['node_modules/expo/bin/cli', 'start', '--web', '--port', String(pagePort)],
  {
    env: {
      ...process.env,
      EXPO_PUBLIC_API_HOST: serviceAddress,
      EXPO_PUBLIC_UPLOAD_HOST: `http://localhost:${port + 1}`,
      EXPO_PUBLIC_REALTIME_HOST: serviceAddress,
      EXPO_PUBLIC_WEB_SITE: serviceAddress,
    },
    stdio: 'inherit',
  },
);

const stopBoth = () => {
  service.kill();
  page.kill();
};
for (const program of [service, page]) program.on('exit', stopBoth);
for (const signal of ['SIGINT', 'SIGTERM']) process.on(signal, stopBoth);
