// What a new post is made of.
import type {LinkPreviewRecord} from '@/platform/linkPreview';
import type {Id, Sent} from '../records';
import type {UploadedImage} from '../uploadDriver';

/** Tells readers which item of a course a question is about. */
export type PostExtraData = Sent<{
  courseId?: Id;
  title?: string;
  desc?: string;
  image?: string;
  exerciseId?: Id;
  exerciseType?: number;
  courseVemaloId?: Id;
  unitId?: Id;
}>;

export type CreatePostPayload = {
  title?: string;
  /** The text, which may hold mentions. */
  desc?: string;
  contentType?: number;
  type?: number;
  isSensitive?: number;
  isAnonymous?: number;
  topicId?: number[];
  groupId?: number;
  products?: Id[];
  /** The practice, lesson or exercise that a question is about. */
  questionableId?: Id;
  questionableType?: string;
  extraData?: PostExtraData;
  /** The worker adds these two when the media are uploaded. */
  images?: UploadedImage[];
  videos?: {name: string; tags: unknown[]}[];
};

/** A picked photo or video. Only its address, size and tags are sent. */
export type UploadMediaAsset = {
  uri: string;
  width: number;
  height: number;
  tags?: unknown[];
  id?: string;
  creationTime?: number;
  modificationTime?: number;
  duration?: number;
  mediaType?: string;
  path?: string;
  filename?: string;
};

export type EditorTopic = {id: number; name: string};
export type ParentTopic = Sent<{id: number; name?: string; children?: EditorTopic[]}>;
export type PostCategory = {topics?: ParentTopic[] | null};

export type CommissionProductRecord = Sent<{
  id: number;
  name?: string;
  image?: string;
  price?: number;
  /** In percent. */
  commissionRate?: number;
}>;

/** At most three products or three links, the latest first. `type` is the kind attached last. */
export type PostAttachment = {
  type: 'product' | 'link';
  productAttachments: CommissionProductRecord[];
  linkAttachments: LinkPreviewRecord[];
};
