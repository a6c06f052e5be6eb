// Configures the device's notifications once, when the application loads, and passes their events
// on to whoever attaches for them.
import {configureLocalNotifications, type NotificationEvent} from '@/platform/localNotifications';

let notificationCallback: ((event: NotificationEvent) => void) | undefined;
let registerCallback: (() => void) | undefined;

export const Handler = {
  attachNotification(callback: (event: NotificationEvent) => void) {
    notificationCallback = callback;
  },
  attachRegister(callback: () => void) {
    registerCallback = callback;
  },

  onNotification(event: NotificationEvent) {
    notificationCallback?.(event);
    event.finish('noData');
  },
  onRegister() {
    registerCallback?.();
  },
  onAction() {},
  onRegistrationError() {},
};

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
