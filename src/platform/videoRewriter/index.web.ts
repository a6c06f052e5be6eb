/*
 * Rewrites a stored video as MP4 wholly in memory, and stores the output only once remux has
 * succeeded.
 */
import {readBlob, writeBlob} from '../files/blobs';

export async function rewriteAsMp4(input: string, output: string): Promise<void> {
  const {BlobSource, BufferTarget, remux} = await import('./remux');
  const target = new BufferTarget();
  await remux(new BlobSource(await readBlob(input)), target);
  writeBlob(output, new Blob([target.buffer as ArrayBuffer], {type: 'video/mp4'}));
}
