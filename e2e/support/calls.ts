// The calls that a page makes: what was sent, and the ways in which a journey lets them go wrong.
import {setTimeout as pause} from 'node:timers/promises';
import {expect, type Page, type Request, type Route} from '@playwright/test';
import {atRest} from './rest';

/**
 * A text is a part of the path and query, with or without a method: "POST /comment", "offset=20".
 * An expression is tried on the whole line, such as "GET /api/v1/posts/3001?appId=13".
 */
type CallPattern = string | RegExp;

type Call = ReturnType<typeof callOf>;

type Times = {
  /** Only so many calls; later ones reach the service. */
  times?: number;
};

/** Everything that the application asks of the service and of the vendors' stand-ins. */
export const WHOLE_SERVICE = /^\w+ \/(api|vendor|socket\.io)\//;

function matches(request: Request, pattern: CallPattern) {
  const method = request.method();
  if (method === 'OPTIONS') return false;
  const {pathname, search} = new URL(request.url());
  if (typeof pattern !== 'string') return pattern.test(`${method} ${pathname}${search}`);
  const [, wanted = method, part = ''] = /^(?:(GET|POST|PUT|DELETE) )?(.*)$/.exec(pattern) ?? [];
  return wanted === method && (pathname + search).includes(part);
}

function callOf(request: Request) {
  const {pathname, searchParams} = new URL(request.url());
  const isJson = request.headers()['content-type']?.includes('json');
  return {
    method: request.method(),
    path: pathname,
    query: Object.fromEntries(searchParams),
    body: isJson ? request.postDataJSON() : undefined,
    request,
  };
}

export function watchCalls(page: Page) {
  const requests: Request[] = [];
  page.on('request', request => requests.push(request));
  const all = (pattern: CallPattern) => requests.filter(one => matches(one, pattern)).map(callOf);

  async function sent(pattern: CallPattern, number = 1) {
    await expect
      .poll(() => all(pattern).length, {message: `calls to ${pattern}`, intervals: [50]})
      .toBeGreaterThanOrEqual(number);
    return all(pattern)[number - 1] as Call;
  }

  /** Resolves with a function that ends the interference. The latest one for a call comes first. */
  async function intercept(
    pattern: CallPattern,
    handle: (route: Route) => unknown,
    {times = Number.POSITIVE_INFINITY}: Times = {},
  ) {
    let left = times;
    await page.route('**', route =>
      matches(route.request(), pattern) && left-- > 0 ? handle(route) : route.fallback(),
    );
    return () => {
      left = 0;
    };
  }

  const reply = (pattern: CallPattern, json: unknown, options?: Times) =>
    intercept(pattern, route => route.fulfill({json}), options);

  return {
    /** The calls so far, in their order. */
    all,
    /** Waits for the first call, or the one with this number. It may have been made already. */
    sent,
    /** As `sent`, and resolves with the JSON of the answer. */
    async answered(pattern: CallPattern, number = 1) {
      const response = await (await sent(pattern, number)).request.response();
      return response?.json();
    },
    /** Checks that there was no such call, once the page has had the time to make it. */
    async none(pattern: CallPattern) {
      await atRest(page);
      expect(all(pattern), `calls to ${pattern}`).toEqual([]);
    },
    /** Counts from nothing again. */
    forget() {
      requests.length = 0;
    },

    intercept,
    /** Answers with this JSON as it is. */
    reply,
    /** Answers with success and this data. */
    answer: (pattern: CallPattern, data: unknown, options?: Times) =>
      reply(pattern, {status: 1, data}, options),
    /** The service says no. */
    refuse: (pattern: CallPattern, {msg = '', ...options}: Times & {msg?: string} = {}) =>
      reply(pattern, {status: 0, data: null, msg}, options),
    /** The service answers with an HTTP error. */
    fail: (pattern: CallPattern, {status = 500, ...options}: Times & {status?: number} = {}) =>
      intercept(pattern, route => route.fulfill({status}), options),
    /** The connection breaks. */
    cut: (pattern: CallPattern, options?: Times) =>
      intercept(pattern, route => route.abort(), options),
    /** Passes on the service's own answer with other data. */
    change: <Data>(pattern: CallPattern, edit: (data: Data) => unknown, options?: Times) =>
      intercept(
        pattern,
        async route => {
          const response = await route.fetch();
          const json = await response.json();
          await route.fulfill({response, json: {...json, data: edit(json.data)}});
        },
        options,
      ),
    /** A slow service. To look at the screen meanwhile, use `hold`: that can't come too late. */
    delay: (pattern: CallPattern, milliseconds: number, options?: Times) =>
      intercept(pattern, route => pause(milliseconds).then(() => route.fallback()), options),
    /** Keeps calls back until the returned function is called; later ones pass. */
    async hold(pattern: CallPattern, options?: Times) {
      let release = () => {};
      const released = new Promise<void>(resolve => {
        release = resolve;
      });
      await intercept(pattern, route => released.then(() => route.fallback()), options);
      return release;
    },
  };
}
