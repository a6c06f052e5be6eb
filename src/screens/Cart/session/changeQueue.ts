// Changes of the cart go to the service one after another, under one busy box. The queue belongs to
// the application and not to a screen, so a change that is made on leaving a screen is finished too.
import {whileBusy} from '@/navigation/whileBusy';
import {forThisUser, onUserLeft} from '@/session/owner';

/** The jobs from one idle moment to the next. */
type Run = {
  open: number;
  last: Promise<unknown>;
  drained: Promise<void>;
  end: () => void;
  /** Resolves when the busy box is gone. */
  busyBox?: Promise<void>;
};

let run: Run | undefined;
// A job that still waits for an answer never ends.
onUserLeft(() => {
  run = undefined;
});

function startRun(): Run {
  let end = () => {};
  const drained = new Promise<void>(resolve => {
    end = resolve;
  });
  return {open: 0, last: Promise.resolve(), drained, end};
}

/** Covers the screen until the queue is empty. */
export function coverScreen() {
  const drained = run?.drained;
  if (run) run.busyBox ??= whileBusy(async () => drained);
}

async function runInTurn<Result>(job: () => Promise<Result>, covers: boolean) {
  run ??= startRun();
  const own = run;
  own.open += 1;
  if (covers) coverScreen();
  const result = own.last.then(job);
  own.last = result.catch(() => {});
  await own.last;

  own.open -= 1;
  if (own.open === 0) {
    run = undefined;
    own.end();
  }
  await own.drained;
  await own.busyBox;
  return result;
}

/** Runs the job after the earlier ones. Resolves when all are done and the busy box is gone. */
export function inTurn<Result>(job: () => Promise<Result>, {covers = true} = {}) {
  const ofUser = forThisUser();
  return ofUser(() => runInTurn(() => ofUser(job), covers));
}

export const isQueueBusy = () => run !== undefined;

export async function queueDrained() {
  while (run) await run.drained;
}
