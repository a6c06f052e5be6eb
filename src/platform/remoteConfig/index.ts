// Values that the service can change without a new build. All of them are texts.
import {serviceUrl} from '@/platform/serviceLink';

type FetchSettings = {minimumFetchIntervalMillis: number; fetchTimeoutMillis: number};

let settings: FetchSettings = {minimumFetchIntervalMillis: 3000, fetchTimeoutMillis: 3000};
let defaults: Record<string, string> = {};
let active: Record<string, string> = {};
let running: Promise<void> | undefined;
let recent: {outcome: Promise<void>; endedAt: number} | undefined;

export async function setFetchSettings(next: FetchSettings): Promise<void> {
  settings = next;
}

/** Adds to the defaults registered earlier. */
export async function setDefaults(values: Record<string, string>): Promise<void> {
  defaults = {...defaults, ...values};
}

/**
 * Fetches unless the last outcome is younger than the minimum interval, which then holds: many
 * screens ask one after the other, and an absent service should cost them one time-out, not many.
 * Rejects when the service can't be reached in time or refuses.
 */
export function fetchAndActivate(): Promise<void> {
  if (running) return running;
  if (recent && Date.now() - recent.endedAt < settings.minimumFetchIntervalMillis) {
    return recent.outcome;
  }
  const outcome = fetchValues().finally(() => {
    running = undefined;
    recent = {outcome, endedAt: Date.now()};
  });
  running = outcome;
  return outcome;
}

/** The fetched value, else the registered default, else the empty text. */
export const getText = (key: string): string => active[key] ?? defaults[key] ?? '';

async function fetchValues(): Promise<void> {
  const timeout = new AbortController();
  const timer = setTimeout(() => timeout.abort(), settings.fetchTimeoutMillis);
  try {
    const reply = await fetch(serviceUrl('remoteConfig'), {signal: timeout.signal});
    if (!reply.ok) throw new Error(`Remote configuration refused: ${reply.status}`);
    active = await reply.json();
  } finally {
    clearTimeout(timer);
  }
}
