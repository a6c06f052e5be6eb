// Keeps reports of errors on the device until the collector has them, so that a crash can still
// be told at the next start.
import {AsyncStore} from '@/platform/keyValueStore';
import {postToService} from '@/platform/serviceLink';
import {onUncaughtError} from './uncaughtErrors';

type CrashReport = {
  /** A report that was on its way when the application closed goes again: the collector knows it. */
  id: string;
  name: string;
  message: string;
  stack?: string;
  fatal: boolean;
  at: number;
};

const REPORTS_KEY = 'CRASH_REPORTS';
const MOST_KEPT = 50;

let collecting = false;
let reports: CrashReport[] = [];
let sending: Promise<void> | undefined;

const previousRun = AsyncStore.getItem(REPORTS_KEY)
  .then(saved => {
    const kept: CrashReport[] = saved ? JSON.parse(saved) : [];
    reports = [...kept, ...reports];
    return kept;
  })
  .catch((): CrashReport[] => []);

const save = () => AsyncStore.setItem(REPORTS_KEY, JSON.stringify(reports)).catch(() => {});

async function send(isDue: (report: CrashReport) => boolean): Promise<void> {
  await previousRun;
  const batch = reports.filter(isDue);
  if (batch.length === 0) return;
  try {
    await postToService('crashes', batch);
    reports = reports.filter(report => !batch.includes(report));
    await save();
  } catch {
    // Kept for the next round or the next start.
  }
}

/** One round at a time, so that no report goes twice. */
function sendInTurn(isDue: (report: CrashReport) => boolean): Promise<void> {
  const round = (sending ?? Promise.resolve()).then(() => send(isDue));
  sending = round;
  round.then(() => {
    if (sending === round) sending = undefined;
  });
  return round;
}

// A crash waits for the next start, which asks whether there was one.
const sendErrors = () => sendInTurn(({fatal}) => !fatal);

async function record(error: unknown, {fatal}: {fatal: boolean}): Promise<void> {
  const {name, message, stack} = error instanceof Error ? error : new Error(String(error));
  await previousRun;
  const at = Date.now();
  const id = `${at}-${Math.random()}`;
  reports = [...reports, {id, name, message, stack, fatal, at}].slice(-MOST_KEPT);
  await save();
  if (collecting) sendErrors();
}

onUncaughtError(record);

export const crashReporter = {
  didCrashOnPreviousExecution: async () => (await previousRun).some(({fatal}) => fatal),
  checkForUnsentReports: async () => (await previousRun).length > 0,
  sendUnsentReports: () => sendInTurn(() => true),
  /** Reports that are just being sent stay until the collector has them. */
  async deleteUnsentReports(): Promise<void> {
    if (sending) return sending;
    reports = [];
    await save();
  },
  setCollectionEnabled(on: boolean): void {
    collecting = on;
    if (on) sendErrors();
  },
  recordError(error: unknown): void {
    record(error, {fatal: false});
  },
};
