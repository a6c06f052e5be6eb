import * as Notifications from 'expo-notifications';
import {AppState} from 'react-native';
import {onPushMessage} from '@/platform/pushMessaging/servicePush';
import type {LocalNotifications, NotificationData, NotificationEvent} from './types';

export * from './types';

// The package counts the importances from 2 (none) up, the system from 0.
const ANDROID_IMPORTANCE_OFFSET = Notifications.AndroidImportance.NONE;

type Shown = Notifications.Notification;
type PushTrigger = Notifications.PushNotificationTrigger;

const isRemote = ({request}: Shown) => (request.trigger as {type?: string} | null)?.type === 'push';

const launching = () => Notifications.getLastNotificationResponse()?.notification ?? null;

/** Ids begin anew at each start, so only the time tells two notifications of one id apart. */
const keyOf = (shown: Shown | null) => shown && `${shown.request.identifier} ${shown.date}`;

export const configureLocalNotifications: LocalNotifications['configureLocalNotifications'] =
  options => {
    const launchingKey = options.popInitialNotification ? null : keyOf(launching());

    // A message that arrives while the application is open is handed over, not shown; what the
    // application then posts itself is shown.
    Notifications.setNotificationHandler({
      handleNotification: async notification => ({
        shouldShowBanner: !isRemote(notification),
        shouldShowList: !isRemote(notification),
        shouldPlaySound: false,
        shouldSetBadge: false,
      }),
    });
    Notifications.addNotificationReceivedListener(notification => {
      if (isRemote(notification)) {
        options.onNotification(toEvent(notification, {userInteraction: false, foreground: true}));
      }
    });
    Notifications.addNotificationResponseReceivedListener(({notification}) => {
      if (keyOf(notification) === launchingKey) return;
      const id = notification.request.identifier;
      const foreground = AppState.currentState === 'active';
      options.onNotification({...toEvent(notification, {userInteraction: true, foreground}), id});
    });
    onPushMessage(({channel, title = '', ...content}) => {
      if (AppState.currentState === 'active') {
        const how = {userInteraction: false, foreground: true};
        options.onNotification({...content, ...how, channel, title, finish() {}});
      } else {
        postLocalNotification({...content, id: Date.now(), channelId: channel, title});
      }
    });
    Notifications.addPushTokenListener(({data}) => options.onRegister?.({token: String(data)}));
    if (options.requestPermissions) Notifications.requestPermissionsAsync();
  };

export const popInitialNotification: LocalNotifications['popInitialNotification'] = callback => {
  const notification = launching();
  Notifications.clearLastNotificationResponse();
  callback(notification && toEvent(notification, {userInteraction: true, foreground: false}));
};

export const postLocalNotification: LocalNotifications['postLocalNotification'] = notification => {
  Notifications.scheduleNotificationAsync({
    identifier: String(notification.id),
    content: {
      title: notification.title,
      subtitle: notification.subtitle,
      body: notification.message,
      data: notification.data,
      sound: notification.playSound ?? false,
      vibrate: notification.vibrate ? [0, notification.vibration ?? 300] : undefined,
      autoDismiss: notification.autoCancel,
      sticky: notification.ongoing,
    },
    trigger: {channelId: notification.channelId ?? 'default'},
  }).catch(() => {});
};

export const dismissNotifications: LocalNotifications['dismissNotifications'] =
  Notifications.dismissAllNotificationsAsync;

export const getBadgeNumber = Notifications.getBadgeCountAsync;

export const setBadgeNumber: LocalNotifications['setBadgeNumber'] = async count => {
  await Notifications.setBadgeCountAsync(count);
};

export const getChannels: LocalNotifications['getChannels'] = async () =>
  (await Notifications.getNotificationChannelsAsync()).map(({id}) => id);

export const createChannel: LocalNotifications['createChannel'] = async channel => {
  await Notifications.setNotificationChannelAsync(channel.id, {
    name: channel.name,
    description: channel.description,
    // Any name is taken for a file's; a channel without one has the system's sound.
    ...(channel.sound === 'default' ? {} : {sound: channel.sound}),
    importance: channel.importance + ANDROID_IMPORTANCE_OFFSET,
    enableVibrate: channel.vibrate,
  });
};

function toEvent(
  {request: {content, trigger}}: Shown,
  how: Pick<NotificationEvent, 'userInteraction' | 'foreground'>,
): NotificationEvent {
  // Android tells the data of a push as a message, iOS beside its own entry "aps".
  const {remoteMessage: remote, payload} = (trigger ?? {}) as Partial<PushTrigger>;
  const {aps: _, ...sent} = payload ?? {};
  const data = {...content.data, ...sent, ...remote?.data} as NotificationData;
  return {
    ...how,
    data,
    channel: remote?.notification?.channelId ?? data.channel,
    tag: remote?.notification?.tag ?? data.tag,
    subText: content.subtitle ?? undefined,
    title: content.title ?? undefined,
    message: content.body ?? undefined,
    finish() {},
  };
}
