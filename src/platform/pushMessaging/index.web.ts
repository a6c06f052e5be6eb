// The service hands out the token and sends the messages for it as a stream of events.
import {fastStore} from '@/platform/fastStore';
import {AsyncStore} from '@/platform/keyValueStore';
import {postToService, serviceUrl} from '@/platform/serviceLink';
import type {PushMessaging} from './types';

export type PushMessage = {
  title?: string;
  message?: string;
  channel?: string;
  tag?: string;
  data?: Record<string, string>;
};

const TOKEN_KEY = 'PUSH_TOKEN';

let stream: EventSource | undefined;
let receive: (message: PushMessage) => void = () => {};

export const getPushToken: PushMessaging['getPushToken'] = async () => {
  let token = await AsyncStore.getItem(TOKEN_KEY);
  if (!token) {
    ({token} = await postToService<{token: string}>('push', {}));
    await AsyncStore.setItem(TOKEN_KEY, token);
  }
  openStream(token);
  return token;
};

export const deletePushToken: PushMessaging['deletePushToken'] = async () => {
  stream?.close();
  stream = undefined;
  fastStore.delete(TOKEN_KEY);
  await AsyncStore.removeItem(TOKEN_KEY);
};

export const requestPushPermission: PushMessaging['requestPushPermission'] = async () =>
  'Notification' in window && (await Notification.requestPermission()) === 'granted';

/** For the notification facility of the browser: messages come once a token has been asked for. */
export function onPushMessage(handler: (message: PushMessage) => void): void {
  receive = handler;
}

function openStream(token: string) {
  if (stream || !('EventSource' in window)) return;
  stream = new EventSource(`${serviceUrl('push')}?token=${encodeURIComponent(token)}`);
  stream.onmessage = event => receive(JSON.parse(event.data));
}
