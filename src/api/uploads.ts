// Photos and videos go to an upload server of their own, which answers with the stored name.
import {IMAGE_UPLOAD_TYPE} from '@/config/constants/uploads';
import {localPath} from '@/platform/files';
import type {MultipartField} from '@/platform/http';
import {settings} from '@/platform/settings';
import {exchange, genericRequest} from './client';
import {apiConfig} from './config';

const PHOTO_ADDRESS = `${settings.uploadHostRoot}api/light/v1/image/upload`;
const CHUNK_ADDRESS = `${settings.uploadHostRoot}api/light/v1/video/chunkedUpload/partUpload`;
export const VIDEO_METADATA_ADDRESS = `${settings.uploadHostRoot}api/light/v1/video/chunkedUpload/metadata`;

const FORM_HEADERS = {'Content-Type': 'multipart/form-data'};

export type ImageUploadResult = {
  /** 1 on success. */
  isOk?: number;
  data?: {
    /** The stored name, which posts, comments and profiles carry. */
    image_name?: string;
    /** The stored photo's address, which chat messages carry. */
    image_src?: string;
  };
};

export type ChunkUploadResult = {data?: {allUploaded?: number}};
type PickedImage = {uri: string};

// The server expects these types, not those that the endings stand for.
const photoTypeOf = (path: string) => (/(\.webp|PNG)$/.test(path) ? 'image/png' : 'image/jpeg');

/** A host that says nothing hasn't refused the photo: then this fails. */
export async function uploadPhoto(
  filePath: string,
  extraFields: Record<string, unknown> = {type: IMAGE_UPLOAD_TYPE.question},
  address?: string,
): Promise<ImageUploadResult> {
  const path = localPath(filePath);
  const form: MultipartField[] = [
    {
      name: 'image',
      uri: path,
      fileName: path.slice(path.lastIndexOf('/') + 1),
      type: photoTypeOf(path),
    },
  ];
  for (const [name, value] of Object.entries(extraFields)) {
    if (value) form.push({name, value: String(value)});
  }
  const target = address || PHOTO_ADDRESS;
  const answer = await genericRequest<ImageUploadResult>(target, form, FORM_HEADERS, 'POST');
  if (!answer) throw new Error('The upload host does not answer');
  return answer;
}

export const uploadImage = (image: PickedImage) =>
  uploadPhoto(image.uri, {type: IMAGE_UPLOAD_TYPE.user});

export const upLoadChatImage = (image: PickedImage) =>
  uploadPhoto(image.uri, {type: IMAGE_UPLOAD_TYPE.question});

/** Sends one part of a video, counted from 1; `chunk` is the address of a file with its bytes. */
export function uploadChunk(
  hash: string,
  chunk: string,
  fileName: string,
  partNumber: number,
  address?: string,
  onProgress?: (sentBytes: number, totalBytes: number) => void,
): Promise<ChunkUploadResult> {
  const form: MultipartField[] = [
    {name: 'data', uri: chunk, fileName, type: 'mp4'},
    {name: 'filename', value: fileName},
    {name: 'prt', value: String(partNumber)},
    {name: 'hash', value: hash},
  ];
  const reply = exchange({
    url: address || CHUNK_ADDRESS,
    method: 'POST',
    headers: FORM_HEADERS,
    body: form,
    onProgress,
    timeout: apiConfig.timeout,
    parse: text => JSON.parse(text),
  });
  return reply as Promise<ChunkUploadResult>;
}
