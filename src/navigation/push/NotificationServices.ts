// The application's one point of contact with push messages and the device's notifications.
import {readNotificationWithPushId} from '@/api/chat/notifications';
import {NOTIFY_CHANNEL} from '@/config/constants/notifications';
import {
  createChannel,
  getBadgeNumber,
  getChannels,
  type NotificationEvent,
  popInitialNotification,
  postLocalNotification,
  setBadgeNumber,
} from '@/platform/localNotifications';
import {onReturn} from '@/platform/returns';
import {Storage} from '@/session/Storage';
import {Navigation} from '../Navigation';
import {getStackComponentByNotificationOpened} from './getStackComponentByNotificationOpened';
import {Handler} from './Handler';
import {type NotificationPayload, readQuery} from './payload';

type Channel = (typeof NOTIFY_CHANNEL)[keyof typeof NOTIFY_CHANNEL];

/** What a caller says about a local notification; the rest is the same for all. */
type LocalNotificationContent = Pick<
  NotificationEvent,
  'channel' | 'tag' | 'data' | 'subText' | 'title' | 'message'
>;

/**
 * The methods name the object instead of using `this`, because some are passed on as bare
 * callbacks at the end of the module.
 */
export const NotificationServices = {
  /** The notification that launched the application, until the next event about one. */
  initialNotificationOpened: undefined as NotificationEvent | undefined,
  lastId: 0,

  // The answer comes through a callback. Until then nothing is held, and a tap leads straight to
  // its screen.
  popInitialNotification() {
    popInitialNotification(notification => {
      NotificationServices.initialNotificationOpened = notification ?? undefined;
    });
  },

  // Ids count up from 1 each time the application loads, so a later notification doesn't take the
  // id of an earlier one of the same run. An empty title becomes the application's name, just as a
  // missing one does.
  localNotif({channel, tag = 'default', data = {}, ...content}: LocalNotificationContent) {
    NotificationServices.lastId += 1;
    postLocalNotification({
      id: NotificationServices.lastId,
      channelId: channel,
      title: content.title || 'Vemalo',
      message: content.message,
      subtitle: content.subText,
      data,
      userInfo: data,
      tag,
      category: tag,
      group: 'default',
      groupSummary: false,
      largeIcon: 'ic_launcher',
      smallIcon: 'ic_notification',
      autoCancel: true,
      ongoing: false,
      invokeApp: true,
      when: null,
      usesChronometer: false,
      timeoutAfter: null,
      vibrate: true,
      vibration: 300,
      playSound: false,
      soundName: 'default',
      number: 1,
    });
  },

  createOrUpdateChannel({id, name, desc}: Channel) {
    return createChannel({
      id,
      name,
      description: desc,
      sound: 'default',
      importance: 4,
      vibrate: true,
    });
  },

  /** Android raises this after every request for the token, so it must not ask again. */
  onRegisNotification({token}: {token: string}) {
    Storage.fcmToken = token;
  },

  // Shows a message that arrives in the foreground, and opens the screen of a tapped one unless
  // the launching notification is held. Other events, such as an arrival in the background, do
  // neither. An event with an id is not posted again; `localNotif` gives its notifications one,
  // which keeps them from being shown in a loop.
  onNotificationOpen(event: NotificationEvent) {
    try {
      const data = event.data ?? {url: ''};
      const hasJustArrived = !event.userInteraction && event.foreground && !event.id;
      if (hasJustArrived) {
        NotificationServices.localNotif(event);
      } else if (event.userInteraction && !NotificationServices.initialNotificationOpened) {
        NotificationServices.directNotify(data);
      }

      // A missing id becomes 0 and an unreadable one NaN. Neither is above 0, so nothing is
      // reported as read.
      const pushId = Number(readQuery(data).pushNotificationId ?? 0);
      if (pushId > 0) readNotificationWithPushId(pushId).catch(() => {});

      NotificationServices.initialNotificationOpened = undefined;
    } catch {
      // A malformed notification leads nowhere.
    }
  },

  directNotify(data: NotificationPayload) {
    // The screen is looked up first, so a notification that leads nowhere leaves open modals
    // alone. Dismissing them can change the current stack, so its id is read only afterwards.
    const screen = getStackComponentByNotificationOpened(data);
    if (!screen) return;
    Navigation.dismissModals();
    Navigation.push(Storage.currentScreenStackId, screen).catch(() => {});
  },
};

async function clearBadge() {
  if ((await getBadgeNumber()) > 0) await setBadgeNumber(0);
}

/**
 * Goes by the id alone. A channel that the device already has keeps its old name and description,
 * even when the constants have changed.
 */
async function createMissingChannels() {
  const existing = await getChannels();
  const missing = Object.values(NOTIFY_CHANNEL).filter(({id}) => !existing.includes(id));
  await Promise.all(missing.map(NotificationServices.createOrUpdateChannel));
}

// From here on, loading the module acts. The import of `Handler` has already configured the
// device, and the callbacks take their slots in the same run. Failures of the calls below are
// swallowed, as nobody waits for them.
Handler.attachRegister(NotificationServices.onRegisNotification);
Handler.attachNotification(NotificationServices.onNotificationOpen);
clearBadge().catch(() => {});
// An iPhone keeps the application running for days.
onReturn(() => clearBadge().catch(() => {}));
createMissingChannels().catch(() => {});
