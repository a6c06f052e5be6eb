import * as Notifications from 'expo-notifications';
import {AppState} from 'react-native';
import {fastStore} from '@/platform/fastStore';
import {onPushMessage} from '@/platform/pushMessaging/servicePush';
import type {LocalNotifications, NotificationData, NotificationEvent} from './types';

export * from './types';

// The package counts the importances from 2 (none) up, the system from 0.
const ANDROID_IMPORTANCE_OFFSET = Notifications.AndroidImportance.NONE;

type Shown = Notifications.Notification;
type PushTrigger = Notifications.PushNotificationTrigger;

const isRemote = ({request}: Shown) => (request.trigger as {type?: string} | null)?.type === 'push';

const OPENED_KEY = 'OPENED_NOTIFICATIONS';
const REMEMBERED = 10;

/**
 * Android tells a tap again whenever it builds the activity anew that the tap has opened, also after
 * it had ended the application.
 */
function isNewTap({request, date}: Shown): boolean {
  // Ids begin anew at each start, so only the time tells two notifications of one id apart.
  const key = `${request.identifier} ${date}`;
  const opened = fastStore.getString(OPENED_KEY)?.split('\n') ?? [];
  if (opened.includes(key)) return false;
  try {
    fastStore.set(OPENED_KEY, [key, ...opened].slice(0, REMEMBERED).join('\n'));
  } catch {
    // On a full phone it may open twice.
  }
  return true;
}

/** Until the application has asked for the launching notification, a tap is left for its question. */
let hasAsked = false;

export const configureLocalNotifications: LocalNotifications['configureLocalNotifications'] =
  options => {
    hasAsked = !!options.popInitialNotification;

    // A message that arrives while the application is open is handed over, not shown; what the
    // application then posts itself is shown. Without its sound Android shows no banner either.
    Notifications.setNotificationHandler({
      handleNotification: async notification => ({
        shouldShowBanner: !isRemote(notification),
        shouldShowList: !isRemote(notification),
        shouldPlaySound: !isRemote(notification),
        shouldSetBadge: false,
      }),
    });
    Notifications.addNotificationReceivedListener(notification => {
      if (isRemote(notification)) {
        options.onNotification(toEvent(notification, {userInteraction: false, foreground: true}));
      }
    });
    Notifications.addNotificationResponseReceivedListener(({notification}) => {
      if (!hasAsked || !isNewTap(notification)) return;
      const id = notification.request.identifier;
      const foreground = AppState.currentState === 'active';
      options.onNotification({...toEvent(notification, {userInteraction: true, foreground}), id});
    });
    onPushMessage(({channel, title = '', ...content}) => {
      if (AppState.currentState === 'active') {
        const how = {userInteraction: false, foreground: true};
        options.onNotification({...content, ...how, channel, title, finish() {}});
      } else {
        const how = {id: Date.now(), channelId: channel, vibrate: true};
        postLocalNotification({...content, ...how, title});
      }
    });
    Notifications.addPushTokenListener(({data}) => options.onRegister?.({token: String(data)}));
    if (options.requestPermissions) Notifications.requestPermissionsAsync();
  };

export const popInitialNotification: LocalNotifications['popInitialNotification'] = callback => {
  hasAsked = true;
  const notification = Notifications.getLastNotificationResponse()?.notification;
  Notifications.clearLastNotificationResponse();
  const isNew = notification && isNewTap(notification);
  callback(isNew ? toEvent(notification, {userInteraction: true, foreground: false}) : null);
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
