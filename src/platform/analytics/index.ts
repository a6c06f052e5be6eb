// Hands events to the collector in small batches. Logging never throws and never waits for the
// network; what can't be sent yet is kept, up to a limit, and goes with the next batch.
import {AppState} from 'react-native';
import {postToService} from '@/platform/serviceLink';

type EventParams = Record<string, unknown>;
type LoggedEvent = {name: string; params: EventParams; at: number};

const BATCH_DELAY = 1000;
const RETRY_DELAY = 15_000;
const MOST_WAITING = 500;

let waiting: LoggedEvent[] = [];
let timer: ReturnType<typeof setTimeout> | undefined;
let sending = false;

export async function logEvent(name: string, params: EventParams = {}): Promise<void> {
  waiting.push({name, params, at: Date.now()});
  if (waiting.length > MOST_WAITING) waiting.shift();
  sendAfter(BATCH_DELAY);
}

export const logScreenView = (params: {screen_name: string; screen_class: string}): Promise<void> =>
  logEvent('screen_view', params);

/** Says who all later events come from. The properties are kept until they are set again. */
export const setUserId = (user_id: string): Promise<void> => logEvent('set_user_id', {user_id});
export const setUserProperties = (properties: Record<string, string | null>): Promise<void> =>
  logEvent('set_user_properties', properties);

AppState.addEventListener('change', state => {
  if (state !== 'active') send();
});

function sendAfter(delay: number) {
  timer ??= setTimeout(send, delay);
}

async function send(): Promise<void> {
  clearTimeout(timer);
  timer = undefined;
  if (sending || waiting.length === 0) return;
  sending = true;
  const batch = waiting;
  waiting = [];
  let delay = BATCH_DELAY;
  try {
    await postToService('events', batch);
  } catch {
    waiting = [...batch, ...waiting].slice(-MOST_WAITING);
    delay = RETRY_DELAY;
  }
  sending = false;
  if (waiting.length > 0) sendAfter(delay);
}
