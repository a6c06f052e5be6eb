// The phone's clock stands still while React draws and the service answers. So a test sees the same
// on a slow machine as on a fast one, and a pause of seconds costs nothing.
import {FRAME} from '../standIns/engine';
import {network} from '../standIns/network';
import {commitCount} from './nativeViews';
import {outside} from './outside';

/** In turns of the event loop. React needs up to two between a change and its effects. */
const QUIET_TURNS = 3;
const MOST_TURNS = 300;
/** In frames. */
const PATIENCE = 300;

const nextTurn = () => new Promise(resolve => setImmediate(resolve));

/** Waits for all that needs no time on the phone's clock. */
async function comeToRest() {
  for (let turns = 0, quiet = 0; quiet < QUIET_TURNS; turns++) {
    if (turns > MOST_TURNS) throw new Error('The application draws or asks without end.');
    const commits = commitCount();
    const wasAsking = await network.answered();
    await nextTurn();
    quiet = wasAsking || commits !== commitCount() ? 0 : quiet + 1;
  }
}

export async function letPass(milliseconds: number) {
  await comeToRest();
  for (let passed = 0; passed < milliseconds; passed += FRAME) {
    jest.advanceTimersByTime(FRAME);
    await comeToRest();
  }
}

/** Lets time pass until `check` no longer throws, and returns its result. */
export async function until<Result>(check: () => Result): Promise<Result> {
  for (let frames = 0; ; frames++) {
    await letPass(FRAME);
    try {
      return check();
    } catch (error) {
      if (frames > PATIENCE) throw error;
    }
    // Nothing announces what the service sends unasked, such as a push message: it needs real time.
    await new Promise(resolve => outside.setTimeout(resolve, frames / 5));
  }
}

/** Lets time pass until work that waits for the phone's timers is done. */
export async function finish<Result>(work: Promise<Result>): Promise<Result> {
  let isDone = false;
  const end = () => {
    isDone = true;
  };
  work.then(end, end);
  await until(() => expect({isDone}).toEqual({isDone: true}));
  return work;
}
