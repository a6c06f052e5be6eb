/*
 * Checks the way of an event from the client through the plugin stages to the mocked analytics
 * service, then the React hook and the helpers that build traits. Most cases make a client of
 * their own, so screens and plugins don't leak between them; the mock is shared and is reset
 * before each test. Names and traits are read from the mock's calls, because the client's
 * recording methods return nothing.
 */
import {render, renderHook} from '@testing-library/react';
import type {PropsWithChildren} from 'react';
import {logEvent} from '@/platform/analytics';
import {
  AnalyticsClient,
  AnalyticsProvider,
  EventType,
  getPostProductItemList,
  setSourceEvent,
  useAnalytics,
} from '.';
import {EventPlugin, Plugin} from './plugins';
import {type AnalyticsEvent, PluginType} from './types';

jest.mock('@/platform/analytics');
const logged = jest.mocked(logEvent);

/**
 * The fields a fresh client adds to its events: no session was given and no screen was pushed, so
 * all are null.
 */
const CONTEXT = {
  notif_id: null,
  utm_campaign: null,
  utm_content: null,
  utm_medium: null,
  utm_source: null,
  utm_term: null,
  notif_action: null,
  screen: null,
  source_screen: null,
};

beforeEach(() => {
  logged.mockReset();
  // After the reset the mock would return undefined, and the destination calls catch on the
  // result. A resolved promise keeps that call from throwing.
  logged.mockResolvedValue();
});

describe('an event', () => {
  it('is cleaned and carries the client’s own fields, which win', () => {
    new AnalyticsClient().post('post_click', {
      zero: 0,
      no: false,
      yes: true,
      empty: '',
      missing: undefined,
      nothing: null,
      text: 'a',
      list: [0, ''],
      screen: 'mine',
      utm_source: 'mine',
    });
    // The client's nulls are spread after the traits, so both "mine" values are lost. Booleans,
    // the empty text and undefined turn into null, while 0 and the contents of the list stay.
    expect(logged).toHaveBeenCalledWith('post_click', {
      zero: 0,
      no: null,
      yes: null,
      empty: null,
      missing: null,
      nothing: null,
      text: 'a',
      list: [0, ''],
      ...CONTEXT,
    });
  });

  it('names the screen and the one before it', () => {
    const client = new AnalyticsClient();
    client.screen('feed');
    client.screen('post_details');
    client.ads('vml_ad_click');
    expect(logged).toHaveBeenCalledWith('vml_ad_click', {
      ...CONTEXT,
      screen: 'post_details',
      source_screen: 'feed',
    });
  });

  it('is sent for users, not for sessions, screens or without a name', () => {
    const client = new AnalyticsClient();
    client.user('signed_up');
    client.process({type: EventType.SessionEvent, name: 'session', traits: {}});
    client.process({type: EventType.ScreenEvent, name: 'screen', traits: {}});
    client.post('');
    // Comparing the whole list of calls also proves that the other three events sent nothing.
    expect(logged.mock.calls).toEqual([['signed_up', CONTEXT]]);
  });

  it('survives a refusing analytics service', async () => {
    logged.mockRejectedValue(new Error('refused'));
    expect(() => new AnalyticsClient().post('post_click')).not.toThrow();
    // The rejection is handled in a microtask, after post has returned. Waiting here lets that
    // happen while the test still runs.
    await Promise.resolve();
  });
});

describe('the timeline', () => {
  // Notes the name of an event as it arrives, before changing it, so a test can tell what the
  // earlier stages made of it.
  class Probe extends Plugin {
    seen: string[] = [];
    constructor(
      public type: PluginType,
      private readonly change: (event: AnalyticsEvent) => AnalyticsEvent | undefined,
    ) {
      super();
    }
    execute(event: AnalyticsEvent) {
      this.seen.push(event.name);
      return this.change(event);
    }
  }
  const rename = (ending: string) => (event: AnalyticsEvent) => ({
    ...event,
    name: event.name + ending,
  });

  it('passes an event on from stage to stage, but for what the destination returns', () => {
    const client = new AnalyticsClient();
    const after = new Probe(PluginType.after, rename(''));
    const utility = new Probe(PluginType.utility, rename(''));
    // Installed in another order than the stages run, which shows that the stage decides and not
    // the time of installation.
    client.install(after);
    client.install(utility);
    client.install(new Probe(PluginType.destination, rename('-destination')));
    client.install(new Probe(PluginType.enrichment, rename('-enriched')));
    client.install(new Probe(PluginType.before, rename('-before')));
    client.post('a');
    // "a" becomes "a-before", then "a-before-enriched". The "-destination" ending is lost, since
    // the timeline ignores what that stage returns. Utility plugins are installed but take no part
    // in processing.
    expect(logged.mock.calls[0]?.[0]).toBe('a-before-enriched');
    expect(after.seen).toEqual(['a-before-enriched']);
    expect(utility.seen).toEqual([]);
  });

  it('drops an event for which a plugin returns nothing', () => {
    const client = new AnalyticsClient();
    const next = new Probe(PluginType.before, rename(''));
    // Both probes share a stage, where plugins run in the order of installation. The first returns
    // undefined, so the second is skipped, and the later stages have no event to work on.
    client.install(new Probe(PluginType.before, () => undefined));
    client.install(next);
    client.post('a');
    expect(next.seen).toEqual([]);
    expect(logged).not.toHaveBeenCalled();
  });

  it('calls the operation that a subclass has for the type of event', () => {
    class PostPlugin extends EventPlugin {
      /**
       * Without this the plugin would keep the default utility type, whose stage events don't pass
       * through.
       */
      type: PluginType = PluginType.enrichment;
      /**
       * A field of the instance hides the inherited method of that name, so execute finds this
       * one. The product event still takes the inherited operation and stays "b".
       */
      post = rename('!');
    }
    const client = new AnalyticsClient();
    client.install(new PostPlugin());
    client.post('a');
    client.product('b');
    expect(logged.mock.calls.map(([name]) => name)).toEqual(['a!', 'b']);
  });
});

describe('useAnalytics', () => {
  it('keeps its operations for as long as the client stays', () => {
    // The wrapper reads this variable at each render, so assigning another client and rendering
    // again swaps the provider's client.
    let client = new AnalyticsClient();
    const wrapper = ({children}: PropsWithChildren) => (
      <AnalyticsProvider client={client}>{children}</AnalyticsProvider>
    );
    const {result, rerender} = renderHook(useAnalytics, {wrapper});
    const {post, properties} = result.current;
    rerender();
    expect(result.current.post).toBe(post);
    expect(properties()).toEqual({screen: null, source_screen: null});
    client = new AnalyticsClient();
    rerender();
    expect(result.current.post).not.toBe(post);
  });

  it('has nothing to offer outside a provider, and a provider without a client draws nothing', () => {
    expect(renderHook(useAnalytics).result.current).toEqual({});
    expect(render(<AnalyticsProvider>{<hr />}</AnalyticsProvider>).container.innerHTML).toBe('');
  });
});

it.each([
  [
    undefined,
    {
      source_position: null,
      source_tab_name: null,
      source_box_name: null,
      ad_id: null,
      ad_type: null,
    },
  ],
  [
    {position: 3, product_cate_id: 0, topic_id: 12, tab_name: ''},
    {
      source_position: 3,
      source_tab_name: null,
      source_box_name: null,
      ad_id: null,
      ad_type: null,
      source_topic_id: 12,
    },
  ],
])('turns the list traits %j into those of the opened screen', (traits, expected) => {
  // Strict equality tells an absent key from an undefined one: category 0 must add no key at all,
  // while topic 12 adds source_topic_id.
  expect(setSourceEvent(traits)).toStrictEqual(expected);
});

it('lists the products of a post with their best price', () => {
  const sale = (bestPrice: number) => ({infoBestPrice: {bestPrice}});
  // A best price of 0 counts as none, so the second product falls back to its own price of 300.
  expect(
    getPostProductItemList([
      {id: 5, name: 'Tã', categoryId: 2, price: 100, promotions: sale(80)},
      {id: 9, name: 'Sữa', categoryId: 3, price: 300, promotions: sale(0)},
    ]),
  ).toEqual([
    {item_id: '5', item_name: 'Tã', item_category: '2', price: 80, index: 0},
    {item_id: '9', item_name: 'Sữa', item_category: '3', price: 300, index: 1},
  ]);
  expect(getPostProductItemList(null)).toEqual([]);
});
