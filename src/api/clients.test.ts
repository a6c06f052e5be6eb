// The three clients against a real server: what they send, and the failure form of each.
import {transfer} from '@/platform/http';
import {hasSignInEnded, onSignInEnded} from '@/session/endedSignIn';
import {userLeft} from '@/session/owner';
import {Refusal} from '@/utils/refusal';
import {sleep} from '@/utils/timing';
import {envelope, replies, startTestServer} from '../testing/testServer';

// Requests still go out through the real transfer. The wrapper only records the promises, which
// settle waits for further down.
jest.mock('@/platform/http', () => ({
  transfer: jest.fn(jest.requireActual('@/platform/http').transfer),
}));

/**
 * One server plays the API host, the other a foreign host that must not see the token.
 */
let server: Awaited<ReturnType<typeof startTestServer>>;
let foreign: typeof server;
/**
 * Only types are imported here. The modules themselves are loaded in beforeAll, once the servers'
 * addresses are known.
 */
let api: typeof import('.');
let request: typeof import('./request')['request'];
let course: typeof import('./courseHttpClient')['default'];
let Storage: typeof import('@/session/Storage')['Storage'];

beforeAll(async () => {
  server = await startTestServer();
  foreign = await startTestServer();
  // Unlike jest.mock, doMock is not hoisted, so it can use server.root. It has to run before the
  // modules below are loaded, or they would read the real settings.
  jest.doMock('@/platform/settings', () => ({
    settings: {
      ...jest.requireActual('@/platform/settings').settings,
      apiHostRoot: server.root,
      uploadHostRoot: foreign.root,
    },
  }));
  api = jest.requireActual('.');
  request = jest.requireActual('./request').request;
  course = jest.requireActual('./courseHttpClient').default;
  course.defaults.timeout = 0; // jsdom never stops a request's timer, which would keep Jest waiting
  Storage = jest.requireActual('@/session/Storage').Storage;
});

beforeEach(() => {
  jest.spyOn(console, 'error').mockImplementation(); // jsdom reports each lost connection
  // Set anew before each test, because the tests on "401" replace the token.
  Storage.accessToken = 'secret';
  // Emptied so that sent[0] is the first request of the current test.
  server.sent.length = 0;
  foreign.sent.length = 0;
});

afterAll(() => {
  server.close();
  foreign.close();
});

/** What a caller sees, written so that "rejects with no value" differs from "resolves with none". */
const outcome = (promise: Promise<unknown>) =>
  promise.then(
    value => ({resolves: value}),
    reason => ({rejects: reason}),
  );

const clients = {
  get: (path: string) => api.get(api.getRequestUrl(path)),
  post: (path: string) => api.post(api.getRequestUrl(path)),
  request: (path: string) => request(api.getRequestUrl(path)),
  // The fifth argument makes a failure resolve with status 0 and a message, where plain request
  // rejects.
  softRequest: (path: string) =>
    request(api.getRequestUrl(path), undefined, undefined, undefined, true),
  course: (path: string) => course.get(path).then(reply => reply.data),
};

/**
 * Keyed by the clients, so a client added there does not compile until each row says what it
 * answers.
 */
type Outcomes = Record<keyof typeof clients, unknown>;

/**
 * The starting point of a row, with one value for all clients. What is spread or written after it
 * in the row wins.
 */
const resolveWith = (value: unknown): Outcomes => ({
  get: {resolves: value},
  post: {resolves: value},
  request: {resolves: value},
  softRequest: {resolves: value},
  course: {resolves: value},
});

/**
 * Covers the three clients that tell an HTTP error by its status; get and post come from the row
 * itself. For 502, request rejects with "Bad Gateway" and softRequest resolves with "Request
 * failed with status code 502".
 */
const refusedBy = (status: number, text: string, data: unknown) => {
  const message = `Request failed with status code ${status}`;
  return {
    request: {rejects: new Error(text)},
    softRequest: {resolves: {status: 0, msg: message}},
    course: {rejects: {message, data, status}},
  };
};

const noValue = {rejects: undefined};
const down = {status: 0, msg: 'down'};

// Each name is also the path asked of the test server. In "crashed" the body has no status 0, so
// parseIfAny takes the 500 for no value and post resolves with undefined. The body of "error" does
// say status 0, so post hands it on. For "empty", get fails in JSON.parse, while post checks for
// an empty text first.
it.each<[string, Outcomes]>([
  ['ok', resolveWith(envelope)],
  ['refused', resolveWith({status: 0, msg: 'no'})],
  ['holes', resolveWith({data: [{id: 1, images: []}]})],
  ['error', {...resolveWith(down), ...refusedBy(500, 'Internal Server Error', down)}],
  [
    'crashed',
    {
      ...resolveWith({statusCode: 500}),
      ...refusedBy(500, 'Internal Server Error', {statusCode: 500}),
      post: {resolves: undefined},
    },
  ],
  [
    'gateway',
    {
      get: noValue,
      post: {resolves: undefined},
      ...refusedBy(502, 'Bad Gateway', '<h1>502 Server Error</h1>'),
    },
  ],
  ['empty', {...resolveWith(''), get: noValue, post: {resolves: undefined}}],
  ['text', {...resolveWith('not json'), get: noValue, post: noValue}],
  [
    'broken',
    {
      get: noValue,
      post: noValue,
      request: noValue,
      softRequest: {resolves: {status: 0, msg: 'Network Error'}},
      course: {rejects: {message: 'Network Error'}},
    },
  ],
])('answers a reply of the kind "%s" in the form of each client', async (path, expected) => {
  for (const [name, call] of Object.entries(clients)) {
    // Wrapping the outcome under the client's name makes a failed comparison show which client it
    // was.
    expect({[name]: await outcome(call(path))}).toEqual({
      [name]: expected[name as keyof typeof clients],
    });
  }
});

// A refusal resolves with its envelope, while the gateway's error page rejects with an Error:
// after the latter, the write may have been done or not.
it.each([
  ['forbidden', {resolves: {status: 0, msg: 'no'}}],
  ['gateway', {rejects: new Error('Bad Gateway')}],
  ['broken', noValue],
])(
  'tells a write that was turned down from one without an answer: "%s"',
  async (path, expected) => {
    expect(await outcome(request(api.getRequestUrl(path), 'POST'))).toEqual(expected);
  },
);

describe('when no reply comes', () => {
  // Node's network code relies on nextTick, so with a faked one the request would not reach the
  // server.
  beforeEach(() => jest.useFakeTimers({doNotFake: ['nextTick', 'performance']}));
  afterEach(() => jest.useRealTimers());

  // The course client is absent because its default time-out is switched off above; its time-out
  // has a test of its own below.
  it.each<[keyof typeof clients, number, unknown]>([
    ['get', 60000, {rejects: undefined}],
    ['post', 60000, {rejects: undefined}],
    ['request', 60000, {rejects: undefined}],
    ['softRequest', 60000, {resolves: {status: 0, msg: 'Timeout of 60000ms.'}}],
  ])('%s gives up after %d ms', async (name, timeout, expected) => {
    const settled = jest.fn();
    // Asked for before the call, so that the arrival cannot be missed. Awaiting it ensures that
    // the request is under way before the clock moves.
    const arrival = server.nextRequest();
    const result = outcome(clients[name]('silent'));
    result.then(settled);
    await arrival;

    // Stops at 59 seconds to show that nothing gives up early, then adds the last second to reach
    // 60.
    await jest.advanceTimersByTimeAsync(timeout - 1000);
    expect(settled).not.toHaveBeenCalled();
    await jest.advanceTimersByTimeAsync(1000);
    expect(await result).toEqual(expected);
  });
});

describe('what is sent', () => {
  // The fallback lets a request without a body read as null instead of failing in JSON.parse.
  const body = () => JSON.parse(server.sent[0]?.body || 'null');

  it('puts the application into the query of reads and into the body of posts', async () => {
    await api.get(api.getRequestUrl('ok', null, {a: 1}));
    await request(api.getRequestUrl('ok'), 'POST', {b: 2});
    // A version given by the caller replaces the common one, so 3 is expected and not 2.
    await course.get('ok', {params: {version: 3}});
    expect(server.sent.map(({url}) => url)).toEqual([
      '/api/ok?a=1&appId=13&version=2',
      '/api/ok?appId=13&version=2',
      '/api/ok?appId=13&version=3',
    ]);

    server.sent.length = 0;
    // The client's post carries the application in its body, whereas the POST made through request
    // above carries it in the query.
    await api.post(api.getRequestUrl('ok'));
    expect(server.sent[0]?.url).toBe('/api/ok');
    expect(body()).toEqual({appId: '13', version: 2});
  });

  it('sends neither with put and delete, and no body without one', async () => {
    await api.put(api.getRequestUrl('ok'), {a: 1});
    expect(body()).toEqual({a: 1});
    server.sent.length = 0;
    await api.postDelete(api.getRequestUrl('ok'));
    expect(server.sent[0]).toMatchObject({method: 'DELETE', url: '/api/ok', body: ''});
  });

  it('shows the token to the API host only', async () => {
    // One call after the other, each with a single request, so the headers can be compared as a
    // list.
    for (const call of Object.values(clients)) await call('ok');
    expect(server.sent.map(({headers}) => headers.authorization)).toEqual(
      Object.keys(clients).map(() => 'Bearer secret'),
    );

    // The second address begins with the text of the API host, but names another host.
    const disguised = foreign.root.replace('http://', `${server.root.slice(0, -1)}@`);
    for (const address of [foreign.root, disguised]) {
      await outcome(api.get(`${address}api/ok`));
      await outcome(api.post(`${address}api/ok`));
      await outcome(request(`${address}api/ok`));
      await outcome(course.get(`${address}api/ok`));
    }
    // Without this count the next check would also pass if no request had arrived at all.
    expect(foreign.sent.length).toBeGreaterThanOrEqual(4);
    expect(foreign.sent.filter(({headers}) => headers.authorization === 'Bearer secret')).toEqual(
      [],
    );
  });
});

it.each(Object.entries(clients))('%s says nothing to a user who has left', async (_name, call) => {
  const heard = jest.fn();
  for (const path of ['ok', 'error', 'broken']) {
    const arrival = server.nextRequest();
    outcome(call(path)).then(heard);
    // She leaves once the request has reached the server, so its outcome comes only after she is
    // gone.
    await arrival;
    userLeft();
  }
  // A call made after leaving is answered again. It is awaited last, so the single entry in heard
  // also shows that the three earlier calls neither resolved nor rejected.
  await outcome(call('ok')).then(heard);
  expect(heard.mock.calls).toEqual([[{resolves: envelope}]]);
});

it('passes on what the course client says of a time-out', async () => {
  expect(await outcome(course.get('silent', {timeout: 20}))).toEqual({
    rejects: {message: 'timeout of 20ms exceeded'},
  });
});

describe('an answer "401"', () => {
  const told = jest.fn();
  /** The question whether the sign-in has ended goes out by itself. */
  async function settle() {
    // The checking request goes through transfer too, so its promise is among these. allSettled is
    // needed because some of them reject, and the sleep lets the handlers behind them run.
    await Promise.allSettled(jest.mocked(transfer).mock.results.map(({value}) => value));
    await sleep(0);
  }
  // Counts the requests to the address that isTurnedAway asks.
  const asksAgain = () =>
    server.sent.filter(({url}) => url === '/api/sso/backward?appId=13&version=2').length;

  beforeEach(() => {
    told.mockClear();
    onSignInEnded(told);
    // By default the service turns the token away here too, which confirms the end of the sign-in.
    // Single cases below replace this reply.
    replies['/api/sso/backward'] = {status: 401, text: ''};
  });

  it.each(Object.entries(clients))('ends the sign-in, once, by way of "%s"', async (name, call) => {
    // A token of its own for each client, since an ended sign-in is tied to its token and would
    // otherwise carry over to the next row.
    Storage.accessToken = `ended for ${name}`;
    // Two answers "401" close together lead to one question: isChecking holds back the second
    // while the first is being checked, and hasSignInEnded does so afterwards.
    await Promise.all([outcome(call('expired')), outcome(call('unauthorized'))]);
    await settle();
    // Sent after the end, this call carries no token, as the header below shows, and asks no
    // further question.
    await outcome(call('expired'));
    await settle();
    expect([told.mock.calls.length, asksAgain(), hasSignInEnded()]).toEqual([1, 1, true]);
    expect(server.sent.at(-1)?.headers.authorization).toBeUndefined();
    Storage.accessToken = 'of the next sign-in';
    expect(hasSignInEnded()).toBe(false);
  });

  // The number says how many checking requests are expected. Where it is 1 the service was asked,
  // but its answer did not confirm the end.
  it.each<[string, () => Promise<unknown>, number]>([
    [
      'about one thing that is not hers',
      () => {
        replies['/api/sso/backward'] = {text: '{"status":1}'};
        return clients.get('expired');
      },
      1,
    ],
    [
      'while the service is down',
      () => {
        // The checking request gets no answer, so isTurnedAway gives undefined and check leaves
        // the sign-in alone.
        replies['/api/sso/backward'] = 'broken';
        return clients.get('expired');
      },
      1,
    ],
    [
      'to a guest',
      () => {
        Storage.accessToken = '';
        return clients.get('expired');
      },
      0,
    ],
    [
      'to a request of her earlier sign-in',
      () => {
        // The request is signed with the old token as soon as post is called. When its "401"
        // arrives, the header no longer matches the stored token, so checkSignIn returns without
        // asking.
        const late = clients.post('expired');
        Storage.accessToken = 'new';
        return late;
      },
      0,
    ],
  ])('%s ends nothing', async (_case, send, questions) => {
    await send();
    await settle();
    expect([told.mock.calls.length, asksAgain()]).toEqual([0, questions]);
  });

  it('is a refusal, whatever it looks like', async () => {
    const {get, post, request: general} = clients;
    // For a "401" exchange uses refusalIn in place of the client's own parse, so even get, which
    // otherwise hands on the body as it is, answers with status 0.
    for (const call of [get, post]) expect(await call('unauthorized')).toMatchObject({status: 0});
    await expect(general('unauthorized')).rejects.toBeInstanceOf(Refusal);
  });
});
