/*
 * Last step for ad, product, post and user events: all four operations lead to one method that
 * hands a named event to the analytics service. Session and screen events keep the inherited
 * operations, which send nothing.
 */
import {logEvent} from '@/platform/analytics';
import {DestinationPlugin} from './plugins';
import type {AnalyticsEvent, Traits} from './types';

/**
 * Zero and null pass as they are; lists aren't looked into.
 */
const hasNoValue = (value: unknown) =>
  value === undefined || value === '' || typeof value === 'boolean';

const convertAnalyticsTraits = (traits: Traits): Traits =>
  Object.fromEntries(
    Object.entries(traits).map(([name, value]) => [name, hasNoValue(value) ? null : value]),
  );

/** Sends events to the analytics service; sessions and screens stay in the client. */
export class AnalyticDestination extends DestinationPlugin {
  key = 'analytics';

  ads(event: AnalyticsEvent) {
    return this.processEvent(event);
  }

  product(event: AnalyticsEvent) {
    return this.processEvent(event);
  }

  post(event: AnalyticsEvent) {
    return this.processEvent(event);
  }

  user(event: AnalyticsEvent) {
    return this.processEvent(event);
  }

  processEvent(event: AnalyticsEvent): AnalyticsEvent {
    // Sending isn't awaited, so a rejected promise is swallowed here.
    if (event.name) logEvent(event.name, convertAnalyticsTraits(event.traits)).catch(() => {});
    return event;
  }
}
