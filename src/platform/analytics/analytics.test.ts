/*
 * Replaces `fetch` and moves a fake clock to see what goes out in which batch. The waiting events,
 * the timer and the sending flag belong to the module, so a test has to run until its events are
 * delivered, or they would turn up in the next one.
 */
import {sleep} from '@/utils/timing';
import {logEvent, logScreenView} from './index';

it('sends events in one batch, and again when the service was away', async () => {
  jest.useFakeTimers();
  const request = jest.fn().mockRejectedValueOnce(new TypeError('offline'));
  request.mockResolvedValue({ok: true, json: async () => ({})});
  globalThis.fetch = request;

  await logEvent('post_like', {post_id: '7'});
  await logScreenView({screen_name: 'login', screen_class: 'login'});
  await jest.advanceTimersByTimeAsync(1000);
  await logEvent('post_click');
  // The first batch fails at 1 s and is due again 15 s later, at 16 s. The click logged meanwhile
  // starts no timer of its own and goes behind the two kept events.
  await jest.advanceTimersByTimeAsync(20_000);

  const batches = request.mock.calls.map(([, {body}]) =>
    JSON.parse(body).map(({name}: {name: string}) => name),
  );
  expect(batches).toEqual([
    ['post_like', 'screen_view'],
    ['post_like', 'screen_view', 'post_click'],
  ]);
});

it('does not hold back what is logged while a batch is slow to arrive', async () => {
  jest.useFakeTimers();
  globalThis.fetch = jest.fn(async () => {
    await sleep(3000);
    return {ok: true, json: async () => ({})};
  }) as never;
  await logEvent('post_like');
  await jest.advanceTimersByTimeAsync(1000);
  await logEvent('post_click');
  // The first answer comes at 4 s, and the click goes out one batch delay later, at 5 s.
  await jest.advanceTimersByTimeAsync(4000);
  expect(fetch).toHaveBeenCalledTimes(2);
  // Lets the second answer arrive; until then the module counts as sending and would hold back the
  // next test's batch.
  await jest.advanceTimersByTimeAsync(3000);
});

it('sends a batch once to a collector that answers without a body', async () => {
  jest.useFakeTimers();
  globalThis.fetch = jest.fn(async () => ({ok: true, json: async () => JSON.parse('')})) as never;
  await logEvent('post_like');
  // A batch taken for failed would go again after 15 s, well within this minute.
  await jest.advanceTimersByTimeAsync(60_000);
  expect(fetch).toHaveBeenCalledTimes(1);
});

it('is not stopped by the limit that a browser sets for what outlives its page', async () => {
  jest.useFakeTimers();
  const delivered: number[] = [];
  globalThis.fetch = jest.fn(
    async (_address, {body, keepalive}: {body: string; keepalive: boolean}) => {
      if (keepalive && body.length > 65_536) throw new TypeError('Failed to fetch');
      delivered.push(JSON.parse(body).length);
      return {ok: true, json: async () => ({})};
    },
  ) as never;

  // 500 events are just as many as may wait, so none is dropped, and their texts alone make
  // 100,000 characters, more than the 65,536 allowed with `keepalive`.
  for (let count = 0; count < 500; count++) logEvent('post_impression', {text: 'x'.repeat(200)});
  await jest.advanceTimersByTimeAsync(1000);
  expect(delivered).toEqual([500]);
});
