/** @jest-environment node */
import {readFileSync} from 'node:fs';
import {ALL_FORMATS, BlobSource, Input} from 'mediabunny';
import {readBlob, writeBlob} from '../files/blobs';
import {rewriteAsMp4} from './index';

const video = readFileSync(`${__dirname}/second.mov`);

it('moves picture and sound into an MP4 file', async () => {
  writeBlob('bé của mẹ.mov', new Blob([video]));
  await rewriteAsMp4('bé của mẹ.mov', 'out.mp4');
  const input = new Input({
    source: new BlobSource(await readBlob('out.mp4')),
    formats: ALL_FORMATS,
  });
  expect(await input.getMimeType()).toMatch(/^video\/mp4; codecs="avc1.*mp4a/);
  expect(await input.computeDuration()).toBeCloseTo(1, 1);
});

it('rejects what is no video, and writes nothing', async () => {
  writeBlob('text.mov', new Blob(['hello']));
  await expect(rewriteAsMp4('text.mov', 'none.mp4')).rejects.toThrow('format');
  // A file that wasn't written is looked for by its address.
  jest.spyOn(globalThis, 'fetch').mockResolvedValueOnce(new Response(null, {status: 404}));
  await expect(readBlob('none.mp4')).rejects.toThrow('No such file');
});
