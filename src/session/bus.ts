// A publish/subscribe bus: unlike the event emitter, each subscription ends on its own.

export const PUBSUB_TOPIC = {
  PREGNANT_UPDATED: 'PREGNANT_UPDATED',
  FEED_COURSE_IMPRESSION: 'FEED_COURSE_IMPRESSION',
  FEED_COURSE_VIEW_INSTANT: 'FEED_COURSE_VIEW_INSTANT',
  FEED_COURSE_ADS_IMPRESSION: 'FEED_COURSE_ADS_IMPRESSION',
  FEED_COURSE_ADS_VIEW_INSTANT: 'FEED_COURSE_ADS_VIEW_INSTANT',
  COURSE_UPDATED: 'COURSE_UPDATED',
  PRESS_BOTTOM_TAB: 'PRESS_BOTTOM_TAB',
} as const;

export type Topic = keyof typeof PUBSUB_TOPIC;
type Subscription = {topic: Topic; handler: (topic: Topic, data: never) => void};

const subscriptions = new Map<string, Subscription>();
let count = 0;

/** Returns the token that ends this subscription. */
export function subscribe(topic: Topic, handler: Subscription['handler']): string {
  const token = `subscription-${++count}`;
  subscriptions.set(token, {topic, handler});
  return token;
}

export function unsubscribe(token: string) {
  subscriptions.delete(token);
}

export function publish(topic: Topic, data?: unknown) {
  for (const subscription of [...subscriptions.values()]) {
    if (subscription.topic === topic) subscription.handler(topic, data as never);
  }
}
