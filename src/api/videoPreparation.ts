// Turns a picked video into a local MP4 file whose path and size are known, before it is uploaded.
import {
  cacheFolder,
  deleteFolder,
  type FileStatus,
  fileStatus,
  localPath,
  makeFolder,
} from '@/platform/files';
import {ConvertPhAsset} from '@/platform/photoLibrary';
import {rewriteAsMp4} from '@/platform/videoRewriter';

/** Holds the output of the latest preparation only. */
const OUTPUT_FOLDER = `${cacheFolder}/CompressedOutput/`;

/** Exports a video of the iOS photo library to a file; gives nothing when that fails. */
export async function convertVideoFromUrl(url: string): Promise<{path: string} | undefined> {
  try {
    return await ConvertPhAsset.convertVideoFromUrl?.({
      url,
      convertTo: 'mov',
      quality: 'original',
    });
  } catch {
    return undefined;
  }
}

async function emptyOutputFolder(): Promise<void> {
  try {
    await deleteFolder(OUTPUT_FOLDER);
    await makeFolder(OUTPUT_FOLDER);
  } catch {
    // The rewriting fails next if the folder can't be used.
  }
}

export async function compressMp4Video({path}: {path: string}): Promise<FileStatus | null> {
  await emptyOutputFolder();
  if (!path) return null;
  const output = `${OUTPUT_FOLDER}${Date.now()}.mp4`;
  try {
    await rewriteAsMp4(path, output);
    return await fileStatus(output);
  } catch {
    return null;
  }
}

/** The picked video with path and size of its new MP4 file, or null when none could be made. */
export async function getVideoAssetSize<Asset extends {uri: string}>(
  asset: Asset,
): Promise<(Asset & FileStatus) | null> {
  const address = asset.uri.startsWith('ph://')
    ? ((await convertVideoFromUrl(asset.uri))?.path ?? '')
    : asset.uri;
  const path = localPath(address);
  const isReadable = await fileStatus(path).then(Boolean, () => false);
  const video = isReadable ? await compressMp4Video({path}) : null;
  return video && {...asset, ...video};
}

/** The whole percentage of a video sent: a fraction of the chunk at this index, counted from 0. */
export const calculateUploadProgress = (
  sentFraction: number,
  chunkIndex: number,
  chunkCount: number,
): number => Math.floor(((sentFraction + chunkIndex) * 100) / chunkCount);
