export type PushMessaging = {
  /** The address of this device for push messages; asks for one when there is none yet. */
  getPushToken(): Promise<string>;
  deletePushToken(): Promise<void>;
  /** Whether the user allows notifications. */
  requestPushPermission(): Promise<boolean>;
};

export type PushMessage = {
  title?: string;
  message?: string;
  channel?: string;
  tag?: string;
  data?: Record<string, string>;
};

/** Reads a stream of server-sent events, again after a lost connection. Returns the way to stop. */
export type ListenToEvents = (url: string, onData: (data: string) => void) => () => void;
