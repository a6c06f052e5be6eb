import {AnalyticDestination} from './AnalyticDestination';
import type {Plugin} from './plugins';
import {Stack} from './Stack';
import {Timeline} from './Timeline';
import {type AnalyticsEvent, type AnalyticsSession, EventType, type Traits} from './types';

const EMPTY_SESSION: AnalyticsSession = {
  notif_id: null,
  utm_campaign: null,
  utm_content: null,
  utm_medium: null,
  utm_source: null,
  utm_term: null,
  notif_action: null,
};

/** Records what a user does with posts, products and ads, together with where it happened. */
export class AnalyticsClient {
  _session = EMPTY_SESSION;
  _stack = new Stack();
  timeline = new Timeline();

  constructor() {
    this.install(new AnalyticDestination());
  }

  install(plugin: Plugin) {
    plugin.configure(this);
    this.timeline.add(plugin);
  }

  post(eventName: string, traits?: Traits) {
    this.process({type: EventType.PostEvent, name: eventName, traits: traits ?? {}});
  }

  product(eventName: string, traits?: Traits) {
    this.process({type: EventType.ProductEvent, name: eventName, traits: traits ?? {}});
  }

  ads(eventName: string, traits?: Traits) {
    this.process({type: EventType.AdsEvent, name: eventName, traits: traits ?? {}});
  }

  user(eventName: string) {
    this.process({type: EventType.UserEvent, name: eventName, traits: {}});
  }

  screen(name: string) {
    this._stack.push(name);
  }

  session(session: AnalyticsSession) {
    this._session = session;
  }

  /** The newest screen and the one it was opened from. */
  properties() {
    return {screen: this._stack.peek() ?? null, source_screen: this._stack.take() ?? null};
  }

  process(event: AnalyticsEvent) {
    this.timeline.process(this.applyRawEventData(event));
  }

  /** The client's own fields win over traits of the same name. */
  private applyRawEventData({name, type, traits}: AnalyticsEvent): AnalyticsEvent {
    return {name, type, traits: {...traits, ...this._session, ...this.properties()}};
  }
}
