// Uploads what the user picked for a post: several photos, or one video in numbered parts.
import {EVENT} from '@/config/constants/events';
import {IMAGE_UPLOAD_TYPE, VIDEO_CHUNK_MAX_SIZE} from '@/config/constants/uploads';
import {clearSlices, readSlice} from '@/platform/files';
import {Services} from '@/session/services';
import {get, post} from './client';
import {getRequestUrl} from './requestUrl';
import {type ChunkUploadResult, uploadChunk, uploadPhoto, VIDEO_METADATA_ADDRESS} from './uploads';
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

const PHOTO_ATTEMPTS = 4;

/** The upload addresses of the moment; nothing when the service doesn't answer. */
export async function getCDNUploadDomains(): Promise<UploadAddresses | undefined> {
  try {
    return (await get<{data?: UploadAddresses}>(getRequestUrl('urlUploadFile'))).data;
  } catch {
    return undefined;
  }
}

async function uploadPersistently(uri: string, address: string): Promise<string | undefined> {
  let name: string | undefined;
  for (let attempt = 1; attempt <= PHOTO_ATTEMPTS; attempt++) {
    const reply = await uploadPhoto(uri, {type: IMAGE_UPLOAD_TYPE.question}, address);
    if (!reply) return Promise.reject();
    name = reply.data?.image_name;
    if (reply.isOk === 1) break;
  }
  return name;
}

/** The images that the server took, in the order given; rejects when a transfer fails. */
export async function uploadImagesAsset(images: PickedImage[]): Promise<UploadedImage[]> {
  const addresses = await getCDNUploadDomains();
  if (!addresses) return [];
  const uploaded: UploadedImage[] = [];
  for (const {uri, width, height, tags = []} of images) {
    const name = await uploadPersistently(uri, addresses.image);
    if (name) uploaded.push({width, height, name, image: name, tags});
  }
  return uploaded;
}

/** Gives the server's name of the video, or nothing when any step fails. */
export async function uploadVideoAsset(
  [video]: PickedAsset[],
  uploadId: string | number,
): Promise<string | undefined> {
  try {
    await clearSlices();
    const prepared = video && (await getVideoAssetSize(video));
    if (!prepared?.size) return undefined;

    const partCount = Math.ceil(prepared.size / VIDEO_CHUNK_MAX_SIZE);
    const announcement = await post<{data: VideoAnnouncement}>(VIDEO_METADATA_ADDRESS, {
      cto: partCount,
      ext: 'mp4',
    });
    const addresses = await getCDNUploadDomains();
    if (!announcement || !addresses) return undefined;

    const {hashes, filename} = announcement.data;
    let reply: ChunkUploadResult | undefined;
    for (let index = 0; index < partCount; index++) {
      const partNumber = index + 1;
      const start = index * VIDEO_CHUNK_MAX_SIZE;
      const slice = await readSlice(prepared.path, start, start + VIDEO_CHUNK_MAX_SIZE);
      reply = await uploadChunk(
        hashes[partNumber] ?? '',
        slice,
        filename,
        partNumber,
        addresses.video,
        (sent, total) => {
          const percentage = calculateUploadProgress(sent / total, index, partCount);
          Services.EventEmitter.emit(EVENT.uploadPostProcess, 'onProgress', uploadId, percentage);
        },
      );
      await clearSlices();
    }
    return reply?.data?.allUploaded === 1 ? filename : undefined;
  } catch {
    return undefined;
  }
}
