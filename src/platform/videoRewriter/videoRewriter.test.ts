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
  // One digit of precision: the length may differ from one second by less than 0.05.
  expect(await input.computeDuration()).toBeCloseTo(1, 1);
});

/** Notes where a video was taken, at the end of its file, as Android's camera does. */
function withPlace(video: Buffer, place: string) {
  // In latin1 each character is one byte, so the sign before `xyz` stays single and the offsets
  // below hold. The dots keep room for sizes: 20 bytes come before the place, and with its 18
  // characters `notes` has 38.
  const notes = Buffer.from(`....udta....©xyz..\x15\xc7${place}`, 'latin1');
  notes.writeUInt32BE(notes.length, 0);
  // The inner box starts after the outer one's size and name, 8 bytes in: 38 - 8 = 30.
  notes.writeUInt32BE(notes.length - 8, 8);
  notes.writeUInt16BE(place.length, 16);
  // A box's size stands in the 4 bytes before its name. Growing it by 38 makes the appended bytes
  // part of `moov`, which works only while `moov` is the last box in the file.
  const index = video.indexOf('moov') - 4;
  video.writeUInt32BE(video.readUInt32BE(index) + notes.length, index);
  return Buffer.concat([video, notes]);
}

it('leaves out where the video was taken', async () => {
  writeBlob('first.mov', new Blob([video]));
  // This first pass puts `moov` at the end, where `withPlace` needs it.
  await rewriteAsMp4('first.mov', 'first.mp4');
  const first = Buffer.from(await (await readBlob('first.mp4')).arrayBuffer());
  writeBlob('home.mp4', new Blob([withPlace(first, '+21.0278+105.8342/')]));
  await rewriteAsMp4('home.mp4', 'posted.mp4');
  expect(await (await readBlob('posted.mp4')).text()).not.toContain('+21.0278');
});

it('rejects what is no video, and writes nothing', async () => {
  writeBlob('text.mov', new Blob(['hello']));
  await expect(rewriteAsMp4('text.mov', 'none.mp4')).rejects.toThrow('format');
  // A file that wasn't written is looked for by its address.
  jest.spyOn(globalThis, 'fetch').mockResolvedValueOnce(new Response(null, {status: 404}));
  await expect(readBlob('none.mp4')).rejects.toThrow('No such file');
});
