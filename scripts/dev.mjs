// npm run dev, npm run android: the application with live reload, in a browser or on a connected
// phone, beside the local service, which starts anew whenever its own code changes.
import {spawn, spawnSync} from 'node:child_process';
import {checkNode, choosePort, installPackages} from './lib/prepare.mjs';
import {stop} from './lib/run.mjs';

const isForPhone = process.argv[2] === 'android';

checkNode();
const command = isForPhone ? 'npm run android' : 'npm run dev';
const port = await choosePort({needed: 3, command});
const pagePort = port + 2;
const serviceAddress = `http://localhost:${port}`;
const uploadAddress = `http://localhost:${port + 1}`;
await installPackages();

// The phone reaches the service under the addresses that this machine uses.
if (isForPhone) {
  for (const address of [port, port + 1].map(number => `tcp:${number}`)) {
    const {status} = spawnSync('adb', ['reverse', address, address], {stdio: 'inherit'});
    if (status !== 0)
      stop('Connect a phone or start an emulator, with the Android tools installed.');
  }
}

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
  [
    'node_modules/expo/bin/cli',
    ...(isForPhone ? ['run:android'] : ['start', '--web']),
    '--port',
    String(pagePort),
  ],
  {
    env: {
      ...process.env,
      EXPO_PUBLIC_API_HOST: serviceAddress,
      EXPO_PUBLIC_UPLOAD_HOST: uploadAddress,
      EXPO_PUBLIC_REALTIME_HOST: serviceAddress,
      EXPO_PUBLIC_IMAGE_HOST: serviceAddress,
      EXPO_PUBLIC_SPEECH_SCORER: `${uploadAddress}/vendor/speech`,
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
