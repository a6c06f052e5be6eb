import {
  getDevicePushTokenAsync,
  requestPermissionsAsync,
  unregisterForNotificationsAsync,
} from 'expo-notifications';
import type {PushMessaging} from './types';

export const getPushToken: PushMessaging['getPushToken'] = async () =>
  String((await getDevicePushTokenAsync()).data);

export const deletePushToken: PushMessaging['deletePushToken'] = unregisterForNotificationsAsync;

export const requestPushPermission: PushMessaging['requestPushPermission'] = async () =>
  (await requestPermissionsAsync()).granted;
