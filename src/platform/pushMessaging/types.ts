export type PushMessaging = {
  /** The address of this device for push messages; asks for one when there is none yet. */
  getPushToken(): Promise<string>;
  deletePushToken(): Promise<void>;
  /** Whether the user allows notifications. */
  requestPushPermission(): Promise<boolean>;
};
