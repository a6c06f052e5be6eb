// Uploads what the user picked for a post: several photos, or one video in numbered parts.
import {EVENT} from '@/config/constants/events';
import {IMAGE_UPLOAD_TYPE, VIDEO_CHUNK_MAX_SIZE} from '@/config/constants/uploads';
import type {VideoRoute} from '@/platform/backgroundUpload/types';
import {clearSlices, readSlice} from '@/platform/files';
import {keepAwake} from '@/platform/keepAwake';
import {onUserLeft, untilUserLeaves} from '@/session/owner';
import {Services} from '@/session/services';
import {sleep} from '@/utils/timing';
import {get, post} from './client';
import {getRequestUrl} from './requestUrl';
import {
  type ChunkUploadResult,
  type ImageUploadResult,
  uploadChunk,
  uploadPhoto,
  VIDEO_METADATA_ADDRESS,
} from './uploads';
import {calculateUploadProgress, getVideoAssetSize} from './videoPreparation';

type UploadAddresses = {image: string; video: string};
type VideoAnnouncement = {
  /** One for each part, under the part's number from "1" on. */
  hashes: Record<string, string>;
  filename: string;
};
type PickedAsset = {uri: string};
type PickedImage = PickedAsset & {width: number; height: number; tags?: unknown[]};
export type UploadedImage = {
  width: number;
  height: number;
  name: string;
  image: string;
  tags: unknown[];
};

/** For each photo, each part of a video, and what has to be asked before. */
const MOST_ATTEMPTS = 4;

/** A line that broke needs a moment to come back: each pause is longer than the one before. */
const pauseAfter = (attempt: number) => untilUserLeaves(sleep(2000 * attempt));

/** An iPhone breaks a transfer off soon after she has turned to another application. */
async function sendAgain<Reply>(send: () => Promise<Reply>, signal?: AbortSignal): Promise<Reply> {
  for (let attempt = 1; ; attempt++) {
    try {
      return await send();
    } catch (error) {
      if (attempt === MOST_ATTEMPTS) throw error;
      await pauseAfter(attempt);
      if (signal?.aborted) throw error;
    }
  }
}

/** The upload addresses of the moment; nothing when the service doesn't answer. */
export async function getCDNUploadDomains(): Promise<UploadAddresses | undefined> {
  try {
    const ask = () => get<{data?: UploadAddresses}>(getRequestUrl('urlUploadFile'));
    return (await sendAgain(ask)).data;
  } catch {
    return undefined;
  }
}

async function uploadPersistently(uri: string, address: string): Promise<string | undefined> {
  let reply: ImageUploadResult | undefined;
  for (let attempt = 1; attempt <= MOST_ATTEMPTS && reply?.isOk !== 1; attempt++) {
    const sending = uploadPhoto(uri, {type: IMAGE_UPLOAD_TYPE.question}, address);
    reply = await sending.catch(() => undefined);
    if (!reply && attempt < MOST_ATTEMPTS) await pauseAfter(attempt);
  }
  if (!reply) throw new Error('The upload host does not answer');
  return reply.data?.image_name;
}

/**
 * The images that the server took, in the order given. A broken line fails instead: nothing should go
 * out without a photo that nobody has refused.
 */
export async function uploadImagesAsset(images: PickedImage[]): Promise<UploadedImage[]> {
  const addresses = await getCDNUploadDomains();
  if (!addresses) throw new Error('There is no address for the photos');
  const uploaded: UploadedImage[] = [];
  for (const {uri, width, height, tags = []} of images) {
    const name = await uploadPersistently(uri, addresses.image);
    if (name) uploaded.push({width, height, name, image: name, tags});
  }
  return uploaded;
}

async function sendParts(uri: string, route: VideoRoute): Promise<string | undefined> {
  const {chunkSize, metadataAddress, signal, onStage, onProgress} = route;
  await clearSlices().catch(() => {});
  onStage?.('transcoding');
  const prepared = await untilUserLeaves(getVideoAssetSize({uri}));
  if (!prepared?.size) return undefined;

  onStage?.('requestMetadata');
  const partCount = Math.ceil(prepared.size / chunkSize);
  const announce = () =>
    post<{data: VideoAnnouncement}>(metadataAddress, {cto: partCount, ext: 'mp4'});
  const announcement = await sendAgain(announce, signal);
  const addresses = route.uploadAddress
    ? {video: route.uploadAddress}
    : await getCDNUploadDomains();
  if (!announcement || !addresses) return undefined;

  onStage?.('uploading');
  const {hashes, filename} = announcement.data;
  let reply: ChunkUploadResult | undefined;
  for (let index = 0; index < partCount; index++) {
    if (signal?.aborted) return undefined;
    const partNumber = index + 1;
    const slice = await readSlice(prepared.path, index * chunkSize, partNumber * chunkSize);
    const send = () =>
      uploadChunk(
        hashes[partNumber] ?? '',
        slice,
        filename,
        partNumber,
        addresses.video,
        (sent, total) => onProgress(calculateUploadProgress(sent / total, index, partCount)),
      );
    reply = await sendAgain(send, signal);
    await clearSlices().catch(() => {});
  }
  return reply?.data?.allUploaded === 1 ? filename : undefined;
}

/** A phone that locks itself breaks off the part on its way, and the whole video begins anew. */
async function sendAwake(uri: string, route: VideoRoute) {
  keepAwake(true);
  try {
    return await sendParts(uri, route);
  } finally {
    keepAwake(false);
  }
}

let previousVideo: Promise<string | undefined> = Promise.resolve(undefined);
onUserLeft(() => {
  previousVideo = Promise.resolve(undefined);
  keepAwake(false); // what she was sending never ends
});

/**
 * Gives the server's name of the video, or nothing when any step fails. Videos go one after the
 * other, since they share the folders for the prepared file and its parts.
 */
export function uploadVideoInParts(uri: string, route: VideoRoute) {
  previousVideo = previousVideo.then(() => sendAwake(uri, route)).catch(() => undefined);
  return previousVideo;
}

/** Uploads the video of a post, and reports the progress under the id of its placeholder. */
export const uploadVideoAsset = async ([video]: PickedAsset[], uploadId: string | number) =>
  video &&
  uploadVideoInParts(video.uri, {
    metadataAddress: VIDEO_METADATA_ADDRESS,
    chunkSize: VIDEO_CHUNK_MAX_SIZE,
    onProgress: percentage =>
      Services.EventEmitter.emit(EVENT.uploadPostProcess, 'onProgress', uploadId, percentage),
  });
