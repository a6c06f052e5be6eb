// What the application and the device's notification facility tell each other.

/** All values arrive as texts. */
export type NotificationData = Record<string, string>;

export type NotificationEvent = {
  /** The user tapped the notification. */
  userInteraction: boolean;
  /** The application was open and in front when it arrived or was tapped. */
  foreground: boolean;
  /** Only for a notification that the device already shows. */
  id?: string;
  data?: NotificationData;
  channel?: string;
  tag?: string;
  subText?: string;
  title?: string;
  message?: string;
  /** Tells the system that the event has been handled. */
  finish(result: 'noData' | 'newData' | 'failed'): void;
};

export type LocalNotification = {
  id: number;
  channelId?: string;
  title: string;
  message?: string;
  subtitle?: string;
  data?: NotificationData;
  userInfo?: NotificationData;
  autoCancel?: boolean;
  largeIcon?: string;
  smallIcon?: string;
  vibrate?: boolean;
  /** Milliseconds. */
  vibration?: number;
  tag?: string;
  group?: string;
  groupSummary?: boolean;
  category?: string;
  ongoing?: boolean;
  invokeApp?: boolean;
  when?: number | null;
  usesChronometer?: boolean;
  timeoutAfter?: number | null;
  playSound?: boolean;
  soundName?: string;
  number?: number;
};

type NotificationChannel = {
  id: string;
  name: string;
  description: string;
  sound: string;
  /** 0 (none) to 5 (most); 4 is high. */
  importance: number;
  vibrate: boolean;
};

export type LocalNotificationOptions = {
  onNotification(event: NotificationEvent): void;
  onRegister?(token: {token: string}): void;
  onAction?(event: NotificationEvent): void;
  onRegistrationError?(error: unknown): void;
  onRemoteFetch?(data: NotificationData): void;
  permissions?: {alert: boolean; badge: boolean; sound: boolean};
  /** Whether the launching notification also comes through `onNotification`. */
  popInitialNotification?: boolean;
  requestPermissions?: boolean;
};

export type LocalNotifications = {
  configureLocalNotifications(options: LocalNotificationOptions): void;
  /** Answers once, with the notification that launched the application or null. */
  popInitialNotification(callback: (notification: NotificationEvent | null) => void): void;
  postLocalNotification(notification: LocalNotification): void;
  /** Takes away all that are still shown. */
  dismissNotifications(): Promise<void>;
  getBadgeNumber(): Promise<number>;
  setBadgeNumber(count: number): Promise<void>;
  /** The ids of the channels that exist. */
  getChannels(): Promise<string[]>;
  createChannel(channel: NotificationChannel): Promise<void>;
};
