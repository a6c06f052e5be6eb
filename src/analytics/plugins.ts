import type {AnalyticsClient} from './AnalyticsClient';
import {Timeline} from './Timeline';
import {type AnalyticsEvent, EventType, PluginType, type UpdateType} from './types';

type Passed = AnalyticsEvent | undefined;

/** A step in the way of an event; it returns the event for the next step, or nothing to drop it. */
export class Plugin {
  type: PluginType = PluginType.utility;
  analytics?: AnalyticsClient;

  configure(client: AnalyticsClient) {
    this.analytics = client;
  }

  update(_type: UpdateType) {}

  execute(event: Passed): Passed {
    return event;
  }
}

const KNOWN_TYPES = new Set<string>(Object.values(EventType));

/** Has one operation for each type of event. */
export class EventPlugin extends Plugin {
  execute(event: Passed): Passed {
    return event && KNOWN_TYPES.has(event.type) ? this[event.type](event) : event;
  }

  session(event: AnalyticsEvent): Passed {
    return event;
  }

  screen(event: AnalyticsEvent): Passed {
    return event;
  }

  ads(event: AnalyticsEvent): Passed {
    return event;
  }

  product(event: AnalyticsEvent): Passed {
    return event;
  }

  post(event: AnalyticsEvent): Passed {
    return event;
  }

  user(event: AnalyticsEvent): Passed {
    return event;
  }
}

/** Hands events to a collector. It can hold plugins of its own. */
export class DestinationPlugin extends EventPlugin {
  type: PluginType = PluginType.destination;
  key = '';
  timeline = new Timeline();

  configure(client: AnalyticsClient) {
    super.configure(client);
    this.timeline.apply(plugin => plugin.configure(client));
  }
}
