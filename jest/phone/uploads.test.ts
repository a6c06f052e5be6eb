// Photos and videos on a line that is gone for half a second, as in a lift.
import {readFileSync} from 'node:fs';
import {File, Paths} from 'expo-file-system';
import sharp from 'sharp';
import {uploadImagesAsset, uploadVideoInParts} from '@/api/uploadDriver';
import {VIDEO_METADATA_ADDRESS} from '@/api/uploads';
import {connect} from './standIns/network';
import {finish} from './support/clock';

function pick(name: string, content: Uint8Array) {
  const file = new File(Paths.cache, name);
  file.write(content);
  return file.uri;
}

function loseLine() {
  connect(false);
  setTimeout(() => connect(true), 500);
}

it('sends the parts of a video that a gap has swallowed', async () => {
  const film = pick('film.mov', readFileSync('src/platform/videoRewriter/second.mov'));
  const progress: number[] = [];
  const sending = uploadVideoInParts(film, {
    metadataAddress: VIDEO_METADATA_ADDRESS,
    chunkSize: 900,
    onProgress(percentage) {
      if (progress.length === 0) loseLine();
      progress.push(percentage);
    },
  });
  expect(await finish(sending)).toMatch(/\.mp4$/);
  expect(progress.at(-1)).toBe(100);
});

it('sends photos whose upload began in a gap', async () => {
  const picture = sharp({create: {width: 30, height: 20, channels: 3, background: 'red'}});
  const uri = pick('photo.jpg', await picture.jpeg().toBuffer());
  loseLine();
  const sending = uploadImagesAsset([{uri, width: 30, height: 20}]);
  expect(await finish(sending)).toMatchObject([{name: expect.stringMatching(/_30x20\.jpeg$/)}]);
});
