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
  await jest.advanceTimersByTimeAsync(20_000);

  const batches = request.mock.calls.map(([, {body}]) =>
    JSON.parse(body).map(({name}: {name: string}) => name),
  );
  expect(batches).toEqual([
    ['post_like', 'screen_view'],
    ['post_like', 'screen_view', 'post_click'],
  ]);
});
