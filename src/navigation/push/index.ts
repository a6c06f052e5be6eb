export {getStackComponentByNotificationOpened} from './getStackComponentByNotificationOpened';
export {NotificationServices} from './NotificationServices';
export type {NotificationPayload} from './payload';
