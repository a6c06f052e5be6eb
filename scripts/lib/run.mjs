// Running other programs: with their output shown as it comes, or kept until something fails.
import {spawn} from 'node:child_process';

/** The settings in .env are for phones: what these scripts build takes none of them. */
export const offlineExpo = {
  EXPO_OFFLINE: '1',
  EXPO_NO_TELEMETRY: '1',
  EXPO_NO_DOTENV: '1',
  CI: '1',
};

/** Resolves with {code, output}; with `show` the output also goes to this terminal. */
export function run(command, args, {env = {}, show = false} = {}) {
  return new Promise(resolve => {
    const child = spawn(command, args, {
      env: {...process.env, ...env},
      stdio: ['ignore', 'pipe', 'pipe'],
    });
    let output = '';
    for (const stream of [child.stdout, child.stderr]) {
      stream.on('data', chunk => {
        output += chunk;
        if (show) process.stdout.write(chunk);
      });
    }
    child.on('error', error => resolve({code: 1, output: `${output}${error.message}\n`}));
    child.on('close', code => resolve({code: code ?? 1, output}));
  });
}

/** Ends the whole script with one sentence that a person can act on. */
export function stop(sentence, output = '') {
  if (output) console.error(output.trimEnd());
  console.error(`\n${sentence}`);
  process.exit(1);
}
