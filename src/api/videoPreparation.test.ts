/*
 * Runs the preparation of a picked video against stored blobs, with only the rewriter mocked.
 * Before each test the mock gets its working behaviour back and a source of five bytes is written,
 * so a test may change what the mock does without spoiling the next one. The cases follow a video
 * through export, reading and rewriting, and expect null rather than an exception when one of
 * these steps fails.
 */
import {readBlob, writeBlob} from '@/platform/files/blobs';
import {ConvertPhAsset} from '@/platform/photoLibrary';
import {rewriteAsMp4} from '@/platform/videoRewriter';
import {getVideoAssetSize} from './videoPreparation';

jest.mock('@/platform/videoRewriter', () => ({rewriteAsMp4: jest.fn()}));

beforeEach(() => {
  jest.mocked(rewriteAsMp4).mockImplementation(async (input, output) => {
    // The output is the input with the three letters of mp4 behind it, so 5 bytes become the 8
    // that the tests expect.
    writeBlob(output, new Blob([await readBlob(input), 'mp4']));
  });
  writeBlob('picked.mov', new Blob(['12345']));
});

it('gives the picked video with its new file, and keeps only the latest one', async () => {
  const first = await getVideoAssetSize({uri: 'picked.mov', width: 20});
  expect(first).toMatchObject({uri: 'picked.mov', width: 20, size: 8});
  expect(first?.path).toMatch(/\/CompressedOutput\/\d+\.mp4$/);

  // Output files are named by the clock. A fixed time gives the second file another name, so that
  // reading the first path can show that it is gone.
  jest.spyOn(Date, 'now').mockReturnValue(1);
  const second = await getVideoAssetSize({uri: 'picked.mov'});
  await expect(readBlob(first?.path ?? '')).rejects.toThrow();
  expect((await readBlob(second?.path ?? '')).size).toBe(8);
});

it('exports a video of the photo library first', async () => {
  const convert = jest.fn().mockResolvedValueOnce({path: 'picked.mov'});
  ConvertPhAsset.convertVideoFromUrl = convert;
  expect(await getVideoAssetSize({uri: 'ph://id'})).toMatchObject({uri: 'ph://id', size: 8});
  expect(convert).toHaveBeenCalledWith({url: 'ph://id', convertTo: 'mov', quality: 'original'});

  convert.mockRejectedValueOnce(new Error('denied'));
  expect(await getVideoAssetSize({uri: 'ph://id'})).toBeNull();
});

it('leaves the latest file alone for a video that cannot be read', async () => {
  // The missing source is noticed before the output folder is emptied, which is why the earlier
  // file survives.
  const latest = await getVideoAssetSize({uri: 'picked.mov'});
  expect(await getVideoAssetSize({uri: 'missing.mov'})).toBeNull();
  expect((await readBlob(latest?.path ?? '')).size).toBe(8);
});

it('gives null when no MP4 file comes of it', async () => {
  // The rewriter succeeds here without writing, so the null has to come from looking up the
  // output.
  jest.mocked(rewriteAsMp4).mockResolvedValue(undefined);
  expect(await getVideoAssetSize({uri: 'picked.mov'})).toBeNull();
});
