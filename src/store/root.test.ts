import {runSaga, stdChannel} from 'redux-saga';
import {delay} from 'redux-saga/effects';
import {crashReporter} from '@/platform/crashReporter';
import {logoutSuccess} from './app/actions';
import {root} from './root';
import {on} from './workers';

const finished: string[] = [];

function* handler({type, run}: {type: string; run: string}) {
  if (run === 'broken') throw new Error('a bad reply');
  // The wait is where a run can be replaced or ended; only one that outlasts it is recorded.
  yield delay(10);
  finished.push(`${type} ${run}`);
}

/**
 * The policy comes from the watcher's name, not from the action type, so these must be real names.
 */
const workers = {
  watchUserLikePost: on('latest', handler),
  watchSetCompletePractice: on(['every', 'also'], handler),
  watchUserRequestLogin: on('leading', handler),
};

const channel = stdChannel();
runSaga({channel, dispatch: () => {}}, root, workers);

async function send(type: string, ...runs: string[]) {
  // The same array is emptied and returned each time, so a result has to be compared before the
  // next `send`.
  finished.length = 0;
  for (const run of runs) channel.put({type, run} as never);
  await new Promise(resolve => setTimeout(resolve, 30));
  return finished;
}

it.each([
  ['latest', ['latest second']],
  ['every', ['every first', 'every second']],
  ['also', ['also first', 'also second']],
  ['leading', ['leading first']],
])('policy of "%s"', async (type, expected) => {
  expect(await send(type, 'first', 'second')).toEqual(expected);
});

it('reports an error that escapes a handler, and goes on', async () => {
  const report = jest.spyOn(crashReporter, 'recordError').mockImplementation(() => {});
  await send('latest', 'broken');
  expect(report).toHaveBeenCalledTimes(1);
  expect(await send('latest', 'next')).toEqual(['latest next']);
  // The broken run throws before it waits, so it's already over when `next` arrives and `leading`
  // doesn't ignore that one.
  expect(await send('leading', 'broken', 'next')).toEqual(['leading next']);
});

it('drops what is under way when the user logs out, and goes on for the next one', async () => {
  channel.put({type: 'leading', run: 'of the first user'} as never);
  channel.put(logoutSuccess());
  // Had the first run gone on, `leading` would have ignored this action and the first user's run
  // would have been recorded instead.
  expect(await send('leading', 'of the next')).toEqual(['leading of the next']);
});
