import {AsyncStore} from '@/platform/keyValueStore';
import {requestPushPermission} from '@/platform/pushMessaging';

const ASKED_KEY = 'ASKED_TO_NOTIFY';

/** Android 13 and newer show no notification without this right. A "no" is respected for good. */
export async function askOnceToNotify() {
  if (await AsyncStore.getItem(ASKED_KEY)) return;
  await AsyncStore.setItem(ASKED_KEY, '1');
  await requestPushPermission();
}
