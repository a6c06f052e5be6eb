// What is written on a tab of the editor, and the post that it becomes.
import type {CreatePostPayload, EditorTopic, UploadMediaAsset} from '@/api/composer/records';
import {POST_TYPE} from '@/config/constants/content';
import type {ParamsOf} from '@/navigation';
import type {Screens} from '@/navigation/Screens';
import type {PickedMedia} from '@/platform/photoPicker';

/** Photos or one video, never both. */
export type Media = {kind: 'unknown' | 'photo' | 'video'; items: PickedMedia[]};
export type Draft = {text: string; topics: EditorTopic[]; media: Media};

export const NO_MEDIA: Media = {kind: 'unknown', items: []};

/** Names the tab, and what a question is about: only there a refused draft comes back. */
export const formOf = (
  contentType: number,
  {questionableId, questionableType}: ParamsOf<typeof Screens.Post>,
) => ['post', contentType, questionableType, questionableId].filter(Boolean).join(' ');

/** Photos join photos; every other pick takes the place of what was there. */
export const withPicked = (held: Media, kind: 'photo' | 'video', items: PickedMedia[]): Media => ({
  kind,
  items: kind === 'photo' && held.kind === 'photo' ? [...held.items, ...items] : items,
});

export function withoutItem({kind, items}: Media, removed: PickedMedia): Media {
  const rest = items.filter(item => item !== removed);
  return rest.length > 0 ? {kind, items: rest} : NO_MEDIA;
}

/** What the writer is told while the draft can't be posted. */
export function whatIsMissing({text, topics}: Draft) {
  if (!text) return 'Nhập nội dung để chia sẻ bài viết tới cộng đồng!';
  if (topics.length === 0) return 'Hãy chọn chủ đề cho bài viết của bạn!';
}

export const payloadOf = (
  {text, topics}: Draft,
  contentType: number,
  {questionableId, questionableType, extraData}: ParamsOf<typeof Screens.Post>,
): CreatePostPayload => ({
  title: 'none',
  desc: text,
  contentType,
  type: POST_TYPE.article,
  isSensitive: 0,
  isAnonymous: 0,
  topicId: topics.map(({id}) => id),
  ...(questionableId && questionableType && extraData
    ? {questionableId, questionableType, extraData}
    : undefined),
});

export const assetsOf = ({kind, items}: Media, time: number): UploadMediaAsset[] =>
  items.map(({uri, width, height, duration, fileName}) => ({
    id: String(time),
    creationTime: time,
    modificationTime: time,
    duration: duration ?? 0,
    mediaType: kind,
    uri,
    path: uri,
    width,
    height,
    filename: fileName ?? String(time),
  }));
