import {
  ALL_FORMATS,
  Conversion,
  Input,
  Mp4OutputFormat,
  Output,
  type Source,
  type Target,
} from 'mediabunny';

// The callers take these from here, so that the library is one file loaded on demand.
export {BlobSource, BufferTarget, CustomSource, StreamTarget} from 'mediabunny';

/** Copies the picture and the sound unchanged into an MP4 file; rejects when one can't be copied. */
export async function remux(source: Source, target: Target): Promise<void> {
  const input = new Input({source, formats: ALL_FORMATS});
  try {
    const output = new Output({format: new Mp4OutputFormat({fastStart: false}), target});
    const conversion = await Conversion.init({
      input,
      output,
      tracks: 'primary',
      tags: {}, // a phone notes there where the video was taken
      copy: {mode: 'forced', shiftTolerance: Number.POSITIVE_INFINITY},
      showWarnings: false,
    });
    if (!conversion.isValid || conversion.discardedTracks.length > 0) {
      throw new Error('An MP4 file cannot hold this video');
    }
    await conversion.execute();
  } finally {
    input.dispose();
  }
}
