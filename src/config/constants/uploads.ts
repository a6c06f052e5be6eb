/** What an uploaded photo is for: a person's or baby's picture, or a part of something written. */
export const IMAGE_UPLOAD_TYPE = {
  user: 'user',
  question: 'question',
} as const;

/** Bytes in every part of an uploaded video but the last. */
export const VIDEO_CHUNK_MAX_SIZE = 2621440;
