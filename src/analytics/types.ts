// What an event is made of on its way to the reports.

export const EventType = {
  SessionEvent: 'session',
  ScreenEvent: 'screen',
  AdsEvent: 'ads',
  ProductEvent: 'product',
  PostEvent: 'post',
  UserEvent: 'user',
} as const;
export type EventType = (typeof EventType)[keyof typeof EventType];

/** The stage in which a plugin works on an event; a `utility` sees none. */
export const PluginType = {
  before: 'before',
  enrichment: 'enrichment',
  destination: 'destination',
  after: 'after',
  utility: 'utility',
} as const;
export type PluginType = (typeof PluginType)[keyof typeof PluginType];

export const UpdateType = {initial: 'initial', refresh: 'refresh'} as const;
export type UpdateType = (typeof UpdateType)[keyof typeof UpdateType];

export type Traits = Record<string, unknown>;

export type AnalyticsEvent = {type: EventType; name: string; traits: Traits};

/** The campaign or notification that brought the user here. */
export type AnalyticsSession = {
  notif_id: string | null;
  utm_campaign: string | null;
  utm_content: string | null;
  utm_medium: string | null;
  utm_source: string | null;
  utm_term: string | null;
  notif_action: string | null;
};
