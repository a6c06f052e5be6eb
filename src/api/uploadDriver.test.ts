/*
 * Runs the upload driver with its real request code down to the transfer, which is replaced by
 * canned replies. A reply of undefined stands for a broken line, so each test scripts a sequence
 * of losses and answers and then checks the result, the forms that went out and the pauses between
 * attempts. The mocked pause, keep-awake switch and video rewriter are shared by the tests, and
 * the recorded pauses are cleared before each one.
 */
import {waitFor} from '@testing-library/react';
import {VIDEO_CHUNK_MAX_SIZE} from '@/config/constants/uploads';
import {writeBlob} from '@/platform/files/blobs';
import {type MultipartField, transfer} from '@/platform/http';
import {keepAwake} from '@/platform/keepAwake';
import {userLeft} from '@/session/owner';
import {Services} from '@/session/services';
import {deferred} from '@/testing/builders';
import {sleep} from '@/utils/timing';
import {uploadImagesAsset, uploadVideoAsset} from './uploadDriver';
import {calculateUploadProgress} from './videoPreparation';

jest.mock('@/platform/http', () => ({transfer: jest.fn()}));
jest.mock('@/platform/keepAwake', () => ({keepAwake: jest.fn()}));
// Pauses end at once, so retries cost no time, while the mock still records how long each would
// have been.
jest.mock('@/utils/timing', () => ({sleep: jest.fn(async () => {})}));
// The rewriter merely copies the file, so the prepared video keeps the size of the picked one and
// the number of parts can be foretold. The real module is required inside because Jest lifts this
// call above the imports.
jest.mock('@/platform/videoRewriter', () => ({
  rewriteAsMp4: async (input: string, output: string) => {
    const {readBlob, writeBlob} = jest.requireActual('@/platform/files/blobs');
    writeBlob(output, await readBlob(input));
  },
}));

const pauses = () => jest.mocked(sleep).mock.calls.flat();
// Clearing forgets the calls but keeps the implementation that resolves at once.
beforeEach(() => jest.mocked(sleep).mockClear());

/** Answers by the last part of the address, and keeps the forms that were sent. */
function answer(replies: Record<string, (form: MultipartField[]) => unknown>) {
  const forms: MultipartField[][] = [];
  jest.mocked(transfer).mockImplementation(async ({url, body, onProgress}) => {
    const name = new URL(url).pathname.split('/').pop() ?? '';
    // Photos and parts arrive as arrays of fields, the metadata request as JSON text. The form is
    // kept before the reply is looked up, so attempts that break off count too.
    if (Array.isArray(body)) forms.push(body);
    // Reported even when the reply is then lost, as the whole body of this attempt.
    onProgress?.(10, 10);
    const reply = replies[name]?.(Array.isArray(body) ? body : JSON.parse(body ?? '[]'));
    if (reply === undefined) throw new Error('Network Error');
    return {status: 200, headers: {}, text: JSON.stringify(reply)};
  });
  return forms;
}

const urlUploadFile = () => ({data: {image: 'http://cdn/image', video: 'http://cdn/video'}});

describe('uploadVideoAsset', () => {
  const metadata = jest.fn(() => ({data: {hashes: {1: 'h1', 2: 'h2'}, filename: 'stored.mp4'}}));
  const upload = (allUploaded: number) => {
    const forms = answer({urlUploadFile, metadata, video: () => ({data: {allUploaded}})});
    return uploadVideoAsset([{uri: 'picked.mov'}], 'post-1').then(result => ({result, forms}));
  };
  // One byte more than a full chunk makes two parts, the second of a single byte.
  beforeEach(() => writeBlob('picked.mov', new Blob([new Uint8Array(VIDEO_CHUNK_MAX_SIZE + 1)])));

  it('sends the parts in order and reports the progress of the whole', async () => {
    const progress: unknown[] = [];
    Services.EventEmitter.on('uploadPostProcess', (...args: unknown[]) => progress.push(args));
    const {result, forms} = await upload(1);
    expect(result).toBe('stored.mp4');
    // The driver passes just cto and ext; the other two fields are added on the way to the
    // transfer.
    expect(metadata).toHaveBeenCalledWith({cto: 2, ext: 'mp4', appId: '13', version: 2});
    // The first two fields are the file and the stored name, which leaves the part's number and
    // its hash.
    expect(forms.map(form => form.slice(2))).toEqual([
      [
        {name: 'prt', value: '1'},
        {name: 'hash', value: 'h1'},
      ],
      [
        {name: 'prt', value: '2'},
        {name: 'hash', value: 'h2'},
      ],
    ]);
    expect(progress).toEqual([
      ['onProgress', 'post-1', 50],
      ['onProgress', 'post-1', 100],
    ]);
  });

  it('gives nothing when the server misses a part or the video cannot be read', async () => {
    // The reply to the last part decides: with 0 there, all parts were sent and still no name
    // comes back.
    expect((await upload(0)).result).toBeUndefined();
    expect(await uploadVideoAsset([], 'post-1')).toBeUndefined();
  });

  it('sends only the part again that broke off', async () => {
    // Each part is lost once and then answered. The 0 after part 1 doesn't stop the upload, since
    // only the reply to part 2 is judged.
    const replies = [undefined, {data: {allUploaded: 0}}, undefined, {data: {allUploaded: 1}}];
    const forms = answer({urlUploadFile, metadata, video: () => replies.shift()});
    expect(await uploadVideoAsset([{uri: 'picked.mov'}], 'post-1')).toBe('stored.mp4');
    const parts = forms.map(([, , part]) => part && 'value' in part && part.value);
    expect(parts).toEqual(['1', '1', '2', '2']);
  });

  it('lets a line that is gone come back, also before the first part', async () => {
    // Three losses are the most that four attempts can survive. Metadata and addresses are asked
    // for one after the other, each with its own count, so the pauses start again at 2000.
    const lost = Array(3).fill(undefined);
    const metadataReplies = [...lost, metadata()];
    const addresses = [...lost, urlUploadFile()];
    answer({
      urlUploadFile: () => addresses.shift(),
      metadata: () => metadataReplies.shift(),
      video: () => ({data: {allUploaded: 1}}),
    });
    expect(await uploadVideoAsset([{uri: 'picked.mov'}], 'post-1')).toBe('stored.mp4');
    expect(pauses()).toEqual([2000, 4000, 6000, 2000, 4000, 6000]);
  });

  it('sends nothing more once she has logged out in a pause', async () => {
    const pause = deferred<void>();
    // Holds the first pause open, so that the log-out falls between the lost attempt and its
    // repetition.
    jest.mocked(sleep).mockReturnValueOnce(pause.promise);
    const forms = answer({urlUploadFile, metadata, video: () => undefined});
    uploadVideoAsset([{uri: 'picked.mov'}], 'post-1');
    await waitFor(() => expect(sleep).toHaveBeenCalled());
    userLeft();
    pause.resolve();
    // A real wait, long enough for a wrongly resumed upload to send a second form. The upload
    // itself isn't awaited, because after a log-out it doesn't settle.
    await new Promise(resolve => setTimeout(resolve, 20));
    expect(forms).toHaveLength(1);
  });

  // The first two ends release the phone when the upload settles, the second after its last
  // attempt. A log-out leaves the upload pending, so there the release comes from the driver's
  // handler for it.
  it.each<[string, () => unknown]>([
    ['the video is stored', () => ({data: {allUploaded: 1}})],
    ['the line breaks', () => undefined],
    ['she logs out', () => userLeft()],
  ])('keeps the phone awake until %s', async (_end, video) => {
    const isAwake = () => jest.mocked(keepAwake).mock.lastCall?.[0];
    // Reads the latest value given to keepAwake at the moment a part is sent, since by the end of
    // the test it is false again.
    const whileSent = jest.fn(isAwake);
    answer({urlUploadFile, metadata, video: () => whileSent() && video()});
    uploadVideoAsset([{uri: 'picked.mov'}], 'post-1');
    await waitFor(() => expect(isAwake()).toBe(false));
    expect(whileSent).toHaveReturnedWith(true);
  });
});

describe('uploadImagesAsset', () => {
  const image = (uri: string) => ({uri, width: 3, height: 2});

  it('tries a refused photo four times, then leaves it out', async () => {
    const forms = answer({
      urlUploadFile,
      image: ([file]) =>
        file && 'fileName' in file && file.fileName === 'good.jpg'
          ? {isOk: 1, data: {image_name: 'stored.jpg'}}
          : {isOk: 0},
    });
    expect(await uploadImagesAsset([image('/bad.jpg'), image('/good.jpg')])).toEqual([
      {width: 3, height: 2, name: 'stored.jpg', image: 'stored.jpg', tags: []},
    ]);
    // Four attempts for the bad photo and one for the good.
    expect(forms).toHaveLength(5);
    // Nothing is wrong with the line.
    expect(pauses()).toEqual([]);
  });

  it('repeats a broken transfer, and fails when the line stays broken', async () => {
    const stored = {isOk: 1, data: {image_name: 'stored.jpg'}};
    // The first call uses up two losses and a success. In the second, the first photo is stored
    // and the other breaks four times, which fails the call as a whole.
    const replies = [undefined, undefined, stored, stored, ...Array(4).fill(undefined)];
    answer({urlUploadFile, image: () => replies.shift()});
    expect(await uploadImagesAsset([image('/a.jpg')])).toMatchObject([{name: 'stored.jpg'}]);
    await expect(uploadImagesAsset([image('/a.jpg'), image('/b.jpg')])).rejects.toThrow();
    // Without any replies the address request fails as well, so no photo is sent.
    const forms = answer({});
    await expect(uploadImagesAsset([image('/a.jpg')])).rejects.toThrow();
    expect(forms).toEqual([]);
  });
});

// The fraction counts within its own chunk: (1 + 0.5) / 4 is 37.5 %, given as 37, and (3 + 1) / 4
// is 100 %.
it.each([
  [0.5, 1, 4, 37],
  [1, 3, 4, 100],
  [0, 0, 4, 0],
])('%d of chunk %d of %d is %d %%', (fraction, index, count, percentage) => {
  expect(calculateUploadProgress(fraction, index, count)).toBe(percentage);
});
