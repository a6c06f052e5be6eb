export {
  calculateUploadProgress,
  compressMp4Video,
  convertVideoFromUrl,
  getVideoAssetSize,
} from '@/api/videoPreparation';
