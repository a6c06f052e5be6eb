/** @jest-environment node */
import {readLinkPreview} from '.';

// As on a phone, which reads pages itself.
jest.mock('./readHead', () => jest.requireActual('./readHead.ts'));
jest.mock('./relayPage', () => jest.requireActual('./relayPage.ts'));

/** It goes on for as long as somebody reads it. */
function answerEndlessly(type: string) {
  const part = new TextEncoder().encode('<title>Bình sữa</title>'.padEnd(50_000, '<b>'));
  const body = new ReadableStream({pull: stream => stream.enqueue(part)});
  const answer = new Response(body, {headers: {'content-type': type}});
  return jest.fn<Promise<Response>, [string, RequestInit]>(async () => answer);
}

it('is soon done with a page whose tags never end, and lets go of the rest', async () => {
  const fetch = answerEndlessly('text/html; charset=utf-8');
  globalThis.fetch = fetch as never;
  const begun = performance.now();
  const preview = await readLinkPreview('https://a.vn/sp/1', {timeout: 60_000});
  expect(performance.now() - begun).toBeLessThan(1000);
  expect(preview).toEqual({url: 'https://a.vn/sp/1', title: 'Bình sữa', images: []});
  expect(fetch.mock.lastCall?.[1].signal?.aborted).toBe(true);
});

it('reads nothing that is no page', async () => {
  globalThis.fetch = answerEndlessly('video/mp4') as never;
  await expect(readLinkPreview('https://a.vn/1.mp4', {timeout: 60_000})).rejects.toThrow();
});
