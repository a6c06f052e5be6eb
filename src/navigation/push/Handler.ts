// Configures the device's notifications once, when the application loads, and passes their events
// on to whoever attaches for them.
import {configureLocalNotifications, type NotificationEvent} from '@/platform/localNotifications';

type Registration = {token: string};

/**
 * There is one slot for each kind of event. Attaching again replaces the earlier callback, and an
 * event that finds its slot empty is not kept for later.
 */
let notificationCallback: ((event: NotificationEvent) => void) | undefined;
let registerCallback: ((registration: Registration) => void) | undefined;

export const Handler = {
  attachNotification(callback: (event: NotificationEvent) => void) {
    notificationCallback = callback;
  },
  attachRegister(callback: (registration: Registration) => void) {
    registerCallback = callback;
  },

  // Reads the slot only when an event comes, so a callback attached after the configuration below
  // still hears it. A callback that throws would keep `finish` from being called.
  onNotification(event: NotificationEvent) {
    notificationCallback?.(event);
    event.finish('noData');
  },
  onRegister(registration: Registration) {
    registerCallback?.(registration);
  },
  onAction() {},
  onRegistrationError() {},
};

// The methods are handed over without their object, so they must not rely on `this`.
configureLocalNotifications({
  onNotification: Handler.onNotification,
  onRegister: Handler.onRegister,
  onAction: Handler.onAction,
  onRegistrationError: Handler.onRegistrationError,
  onRemoteFetch() {},
  permissions: {alert: false, badge: false, sound: false},
  popInitialNotification: false,
  requestPermissions: false,
});
