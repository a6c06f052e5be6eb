import {ASKED_TO_NOTIFY} from '@/config/constants/storedKeys';
import {AsyncStore} from '@/platform/keyValueStore';
import {requestPushPermission} from '@/platform/pushMessaging';

/** Android 13 and newer show no notification without this right. A "no" is respected for good. */
export async function askOnceToNotify() {
  if (await AsyncStore.getItem(ASKED_TO_NOTIFY)) return;
  await AsyncStore.setItem(ASKED_TO_NOTIFY, '1');
  await requestPushPermission();
}
