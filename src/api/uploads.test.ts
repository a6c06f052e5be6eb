/*
 * Checks what the upload functions hand to a mocked transfer, namely address, form fields and file
 * type, and how they read its answers. Progress and abort signals are driven by hand through the
 * first recorded call, so the mock is reset before each test.
 */
import {transfer} from '@/platform/http';
import {uploadChunk, uploadImage, uploadPhoto} from './uploads';

jest.mock('@/platform/http', () => ({transfer: jest.fn()}));

const sent = jest.mocked(transfer);
beforeEach(() => {
  sent.mockReset();
  // The reset also drops the implementation, so the plain success has to be set again.
  sent.mockResolvedValue({status: 200, headers: {}, text: '{"isOk":1}'});
});

const request = () => sent.mock.calls[0]?.[0];

// The match is case-sensitive: PNG in capitals goes out as image/png, but png in small letters as
// image/jpeg.
it.each([
  ['/photos/a.webp', 'a.webp', 'image/png'],
  ['/photos/a.PNG', 'a.PNG', 'image/png'],
  ['/photos/a.png', 'a.png', 'image/jpeg'],
  ['/photos/a.jpg', 'a.jpg', 'image/jpeg'],
])('sends %s under the type that the server expects', async (path, fileName, type) => {
  await uploadPhoto(path);
  expect(request()?.body).toEqual([
    {name: 'image', uri: path, fileName, type},
    {name: 'type', value: 'question'},
  ]);
});

it('sends the extra fields that hold something, to the address given', async () => {
  // Falsy values are left out, so the empty text and the 0 vanish, while 20 is sent as text.
  await uploadPhoto('/a.jpg', {type: 'user', empty: '', zero: 0, width: 20}, 'http://cdn/up');
  expect(request()).toMatchObject({url: 'http://cdn/up', method: 'POST'});
  expect(request()?.body?.slice(1)).toEqual([
    {name: 'type', value: 'user'},
    {name: 'width', value: '20'},
  ]);
});

it('takes the default address for an empty one', async () => {
  await uploadPhoto('/a.jpg', undefined, '');
  await uploadImage({uri: '/a.jpg'});
  for (const [{url}] of sent.mock.calls) expect(url).toMatch(/\/api\/light\/v1\/image\/upload$/);
});

it('sends a part of a video with its number and hash, and reports its progress', async () => {
  const onProgress = jest.fn();
  await uploadChunk('h2', 'slice', 'clip.mp4', 2, undefined, onProgress);
  expect(request()?.body).toEqual([
    {name: 'data', uri: 'slice', fileName: 'clip.mp4', type: 'mp4'},
    {name: 'filename', value: 'clip.mp4'},
    {name: 'prt', value: '2'},
    {name: 'hash', value: 'h2'},
  ]);
  // The mocked transfer reports nothing itself, so the test calls the callback it was given.
  request()?.onProgress?.(1, 2);
  expect(onProgress).toHaveBeenCalledWith(1, 2);

  sent.mockResolvedValue({status: 200, headers: {}, text: ''});
  await expect(uploadChunk('h2', 'slice', 'clip.mp4', 2)).rejects.toBeUndefined();
});

// A refusal comes back as an answer with status 0, whatever the page holds. The undefined rows are
// rejections turned into undefined by the catch, which the upload driver treats as a broken line
// and follows with a pause.
it.each([
  ['refused behind any page of a 4xx', 413, '<h1>Too large</h1>', {status: 0}],
  ['refused in the words of the host', 400, '{"isOk":0}', {isOk: 0, status: 0}],
  ['not answered by a gateway', 502, '<h1>502 Server Error</h1>', undefined],
  ['not answered by an empty text', 200, '', undefined],
])('a photo is %s', async (_what, status, text, expected) => {
  sent.mockResolvedValue({status, headers: {}, text});
  const answer = await uploadPhoto('/a.jpg').catch(() => undefined);
  expect(answer).toEqual(expected);
});

describe('an upload whose host falls silent', () => {
  beforeEach(() => jest.useFakeTimers());
  afterEach(() => jest.useRealTimers());

  it.each([
    ['a photo', () => uploadPhoto('/a.jpg')],
    ['a part of a video', () => uploadChunk('h1', 'slice', 'clip.mp4', 1)],
  ])('fails as %s a minute after its last progress', async (_what, upload) => {
    // Never settles by itself: it rejects only once the signal is aborted.
    sent.mockImplementation(
      ({signal}) => new Promise((_, reject) => signal?.addEventListener('abort', reject)),
    );
    const failed = jest.fn();
    upload().catch(failed);
    // These steps last 150 seconds together, well over a minute, yet nothing fails because each
    // report starts the wait anew. After the last one, 59 seconds pass quietly and the 60th brings
    // the failure.
    for (const percent of [1, 2, 3]) {
      await jest.advanceTimersByTimeAsync(50_000);
      request()?.onProgress?.(percent, 100);
    }
    await jest.advanceTimersByTimeAsync(59_000);
    expect(failed).not.toHaveBeenCalled();
    await jest.advanceTimersByTimeAsync(1000);
    expect(failed).toHaveBeenCalled();
  });
});
