/*
 * Takes tokens from the service; a browser without `Notification` counts as a refusal.
 */
import type {PushMessaging} from './types';

export {deletePushToken, getPushToken} from './servicePush';

export const requestPushPermission: PushMessaging['requestPushPermission'] = async () =>
  'Notification' in window && (await Notification.requestPermission()) === 'granted';
