// Push messages without a vendor: the service hands out the token and sends the messages for it as
// a stream of events. They arrive only while the application runs.
import {fastStore} from '@/platform/fastStore';
import {AsyncStore} from '@/platform/keyValueStore';
import {postToService, serviceUrl} from '@/platform/serviceLink';
import {listenToEvents} from './listenToEvents';
import type {PushMessage, PushMessaging} from './types';

const TOKEN_KEY = 'PUSH_TOKEN';

let listening: {token: string; stop: () => void} | undefined;
let receive: (message: PushMessage) => void = () => {};

export const getPushToken: PushMessaging['getPushToken'] = async () => {
  let token = await AsyncStore.getItem(TOKEN_KEY);
  if (!token) {
    ({token} = await postToService<{token: string}>('push', {}));
    await AsyncStore.setItem(TOKEN_KEY, token);
  }
  // A logout in another tab of the browser has ended the token that this one listens to.
  if (listening?.token !== token) {
    listening?.stop();
    const address = `${serviceUrl('push')}?token=${encodeURIComponent(token)}`;
    listening = {token, stop: listenToEvents(address, data => receive(JSON.parse(data)))};
  }
  return token;
};

export const deletePushToken: PushMessaging['deletePushToken'] = async () => {
  listening?.stop();
  listening = undefined;
  fastStore.delete(TOKEN_KEY);
  await AsyncStore.removeItem(TOKEN_KEY);
};

/** For the notification facility: messages come once a token has been asked for. */
export function onPushMessage(handler: (message: PushMessage) => void): void {
  receive = handler;
}
