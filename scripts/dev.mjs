// npm run dev: the application in a browser with live reload, beside the local service.
import {spawn} from 'node:child_process';
import {checkNode, installPackages} from './lib/prepare.mjs';

const port = Number(process.env.PORT || 8080);
const pagePort = port + 2;
const serviceAddress = `http://localhost:${port}`;

checkNode();
await installPackages();

const service = spawn(process.execPath, ['--import', 'tsx', 'service/main.ts'], {
  env: {...process.env, PORT: String(port)},
  stdio: 'inherit',
});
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
