export {getStackComponentByNotificationOpened} from './getStackComponentByNotificationOpened';
export {type LocalNotificationContent, NotificationServices} from './NotificationServices';
export type {NotificationPayload} from './payload';
