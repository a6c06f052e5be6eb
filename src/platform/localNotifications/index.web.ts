// A browser shows notifications as cards over the page, or as the system's own while the page is
// hidden and the user allows them. Channels and the badge number are kept like a device does.
import {AsyncStore} from '@/platform/keyValueStore';
import {requestPushPermission} from '@/platform/pushMessaging';
import {onPushMessage} from '@/platform/pushMessaging/servicePush';
import {isLocalService} from '@/platform/settings';
import {closeCards, showCard} from './notificationCard.web';
import type {LocalNotificationOptions, LocalNotifications, NotificationEvent} from './types';

export * from './types';

const BADGE_KEY = 'BADGE_NUMBER';
const CHANNELS_KEY = 'NOTIFICATION_CHANNELS';

/**
 * Holds the system notifications that are still open, so that dismissNotifications can reach them;
 * onclose takes each one out.
 */
const shownBySystem = new Set<Notification>();

/**
 * Until configureLocalNotifications has run, events end in this empty handler instead of failing.
 */
let options: LocalNotificationOptions = {onNotification() {}};

type Content = Omit<NotificationEvent, 'userInteraction' | 'foreground' | 'finish'>;
/**
 * Reads `options` at the time of the event, so a card shown earlier reports to the handler
 * configured last.
 */
const report = (content: Content, how: Pick<NotificationEvent, 'userInteraction' | 'foreground'>) =>
  options.onNotification({...content, ...how, finish() {}});

export const configureLocalNotifications: LocalNotifications['configureLocalNotifications'] =
  next => {
    options = next;
    // An open application decides itself what becomes of a message.
    onPushMessage(message =>
      document.hidden
        ? show({...message, id: `background ${Date.now()}`})
        : report(message, {userInteraction: false, foreground: true}),
    );
    if (options.requestPermissions) requestPushPermission();
  };

/** `?notification=<JSON of its data>` starts the application as a tapped notification does. */
export const popInitialNotification: LocalNotifications['popInitialNotification'] = callback => {
  const address = new URL(window.location.href);
  const json = isLocalService ? address.searchParams.get('notification') : null;
  if (!json) return callback(null);
  address.searchParams.delete('notification');
  // The parameter goes before the callback runs, so a reload does not launch from the same
  // notification again. The history state is passed on because the back button reads its level
  // from it.
  window.history.replaceState(window.history.state, '', address);
  try {
    const data = JSON.parse(json);
    callback({data, userInteraction: true, foreground: false, finish() {}});
  } catch {
    callback(null);
  }
};

export const postLocalNotification: LocalNotifications['postLocalNotification'] = notification =>
  show({
    ...notification,
    id: String(notification.id),
    channel: notification.channelId ?? 'default',
    subText: notification.subtitle,
  });

function show(content: Content) {
  const opened = (foreground: boolean) => report(content, {userInteraction: true, foreground});
  const {title = '', message = ''} = content;
  // The `in` test comes before the permission, since reading a missing global would throw. If one
  // of the three conditions fails, a card is shown instead.
  if (document.hidden && 'Notification' in window && Notification.permission === 'granted') {
    // A later notification with the same tag replaces the earlier one: posting id 7 twice leaves
    // one, tagged "7".
    const shown = new Notification(title, {body: message, tag: content.id});
    shownBySystem.add(shown);
    shown.onclose = () => shownBySystem.delete(shown);
    shown.onclick = () => {
      window.focus();
      shown.close();
      opened(false);
    };
  } else {
    showCard({title, message, onPress: () => opened(true)});
  }
}

export const dismissNotifications: LocalNotifications['dismissNotifications'] = async () => {
  // A Set allows deletion during its iteration, so onclose may take entries out meanwhile.
  for (const shown of shownBySystem) shown.close();
  closeCards();
};

export const getBadgeNumber: LocalNotifications['getBadgeNumber'] = async () =>
  Number(await AsyncStore.getItem(BADGE_KEY)) || 0;

export const setBadgeNumber: LocalNotifications['setBadgeNumber'] = async count => {
  await AsyncStore.setItem(BADGE_KEY, String(count));
  // A browser without this method skips the call; the saved number still counts for
  // getBadgeNumber.
  await navigator.setAppBadge?.(count);
};

export const getChannels: LocalNotifications['getChannels'] = async () => {
  // The ids are saved as one text joined by commas, "a,b" for a and b, so an id must not contain a
  // comma itself.
  const saved = await AsyncStore.getItem(CHANNELS_KEY);
  return saved ? saved.split(',') : [];
};

// Channels are created several at once; each waits for the one before.
let creating: Promise<void> = Promise.resolve();
export const createChannel: LocalNotifications['createChannel'] = ({id}) => {
  // Reading and writing are separate steps. Without the chain, creating a and b together could
  // have both read the same old list, and the second write would drop a.
  creating = creating.then(async () => {
    const existing = await getChannels();
    if (!existing.includes(id)) {
      await AsyncStore.setItem(CHANNELS_KEY, [...existing, id].join(','));
    }
  });
  return creating;
};
