// The system's push service needs a project. A build without one gets its messages from the service.
import {
  getDevicePushTokenAsync,
  requestPermissionsAsync,
  unregisterForNotificationsAsync,
} from 'expo-notifications';
import {settings} from '@/platform/settings';
import * as servicePush from './servicePush';
import type {PushMessaging} from './types';

const hasProject = () => settings.pushProject !== 'local';

export const getPushToken: PushMessaging['getPushToken'] = async () =>
  hasProject() ? String((await getDevicePushTokenAsync()).data) : servicePush.getPushToken();

export const deletePushToken: PushMessaging['deletePushToken'] = () =>
  hasProject() ? unregisterForNotificationsAsync() : servicePush.deletePushToken();

export const requestPushPermission: PushMessaging['requestPushPermission'] = async () =>
  (await requestPermissionsAsync()).granted;
