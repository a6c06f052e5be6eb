// Rewrites a video into an MP4 file without encoding it again. The library behind it is loaded at
// the first use.
import {File} from 'expo-file-system';
import {toAddress} from '../files';

/**
 * The source is opened before the first try, so an input that can't be opened leaves an older
 * output as it was.
 */
export async function rewriteAsMp4(input: string, output: string): Promise<void> {
  const {CustomSource, StreamTarget, remux} = await import('./remux');
  const target = new File(toAddress(output));
  const source = new File(toAddress(input)).open();
  try {
    target.create({overwrite: true});
    const sink = target.open();
    try {
      await remux(
        new CustomSource({
          prefetchProfile: 'fileSystem',
          getSize: () => source.size ?? 0,
          read(start, end) {
            // `end` is exclusive: a read from 100 to 150 moves to byte 100 and takes 50 bytes.
            source.offset = start;
            return source.readBytes(end - start);
          },
        }),
        new StreamTarget(
          new WritableStream({
            write({data, position}) {
              // Chunks carry their own position and may go back to bytes already written, so
              // appending would not do.
              sink.offset = position;
              sink.writeBytes(data);
            },
          }),
          {chunked: true, chunkSize: 2 ** 20},
        ),
      );
    } finally {
      sink.close();
    }
  } catch (error) {
    // The sink is closed by now, and half a file must not pass for a video.
    if (target.exists) target.delete();
    throw error;
  } finally {
    source.close();
  }
}
