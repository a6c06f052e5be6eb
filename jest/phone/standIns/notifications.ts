// The native half of expo-notifications, as its Android sources behave.
import {AppState} from 'react-native';
import {reportFault} from '../support/faults';
import {GRANTED, nothing, standInForExpoModule} from './expoModule';

type Content = {
  title?: string;
  body?: string;
  data?: object;
  sound?: boolean;
  vibrate?: number[];
};
export type Shown = {
  date: number;
  request: {identifier: string; content: Content; trigger: null};
  /** It has neither a sound nor a banner, and doesn't vibrate. */
  isSilent?: boolean;
};
type Behavior = {shouldShowBanner: boolean; shouldShowList: boolean; shouldPlaySound: boolean};

export const notifications = {
  channels: [] as string[],
  shown: [] as Shown[],
  /** The notification whose tap starts the application. */
  launching: undefined as Shown | undefined,
  hasPushProject: false,
  tokenRequests: 0,
  permissionRequests: 0,
};

const responseTo = (notification: Shown) => ({
  actionIdentifier: 'expo.modules.notifications.actions.DEFAULT',
  notification,
});

const emitter = standInForExpoModule('ExpoNotificationsEmitter', {
  getLastNotificationResponse: () => notifications.launching && responseTo(notifications.launching),
  clearLastNotificationResponse() {
    notifications.launching = undefined;
  },
});

export const tapNotification = (notification: Shown) =>
  emitter.emit('onDidReceiveNotificationResponse', responseTo(notification));

/** An open application is asked first how to show it. */
function present(notification: Shown, behavior?: Behavior) {
  if (behavior && !behavior.shouldShowBanner && !behavior.shouldShowList) return;
  const {sound, vibrate} = notification.request.content;
  const isSilent = behavior?.shouldPlaySound === false || (!sound && !vibrate);
  notifications.shown.push({...notification, isSilent});
}

const waiting = new Map<string, Shown>();
const handler = standInForExpoModule('ExpoNotificationsHandlerModule', {
  async handleNotificationAsync(id: string, behavior: Behavior) {
    const notification = waiting.get(id);
    if (notification) present(notification, behavior);
    waiting.delete(id);
  },
});

standInForExpoModule('ExpoNotificationScheduler', {
  async scheduleNotificationAsync(identifier: string, content: Content) {
    const notification = {date: Date.now(), request: {identifier, content, trigger: null}};
    if (AppState.currentState === 'active') {
      waiting.set(identifier, notification);
      handler.emit('onHandleNotification', {id: identifier, notification});
    } else {
      present(notification);
    }
    return identifier;
  },
});

standInForExpoModule('ExpoNotificationPresenter', {
  async dismissAllNotificationsAsync() {
    notifications.shown = [];
  },
});

standInForExpoModule('ExpoNotificationChannelGroupManager', {});
standInForExpoModule('ExpoNotificationChannelManager', {
  getNotificationChannelsAsync: async () => notifications.channels.map(id => ({id})),
  async setNotificationChannelAsync(id: string, {sound}: {sound?: string}) {
    if (sound) reportFault(`The application has no sound file "${sound}".`);
    notifications.channels.push(id);
  },
});

standInForExpoModule('ExpoNotificationPermissionsModule', {
  async requestPermissionsAsync() {
    notifications.permissionRequests += 1;
    return GRANTED;
  },
});

const tokens = standInForExpoModule('ExpoPushTokenManager', {
  async getDevicePushTokenAsync() {
    notifications.tokenRequests += 1;
    if (!notifications.hasPushProject) throw new Error('The application has no push project.');
    // Every answer is followed by the event, also when the token is the same.
    setTimeout(() => tokens.emit('onDevicePushToken', {devicePushToken: 'device-token'}));
    return 'device-token';
  },
  unregisterForNotificationsAsync: nothing,
});
