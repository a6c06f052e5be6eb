// The way to the service: addresses, the client of workers and uploads, and the uploads. The general
// client is in `request.ts`, that of courses in `courseHttpClient.ts`.
export {genericRequest, get, post, postDelete, put} from './client';
export {type ApiResponse, apiConfig} from './config';
export {url} from './endpoints';
export {getQueryString, getRequestUrl} from './requestUrl';
export {
  type ImageUploadResult,
  upLoadChatImage,
  uploadChunk,
  uploadImage,
  uploadPhoto,
} from './uploads';
export {uri} from './uri';
