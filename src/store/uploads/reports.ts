// How the course of an upload is told: to its writer, to its placeholder and to analytics.
import {logPostEvent, logUserInfo} from '@/analytics/events';
import type {CreatePostPayload} from '@/api/composer/records';
import type {PostRecord} from '@/api/posts/records';
import {FIREBASE_LOG_EVENT} from '@/config/constants/analytics';
import {EVENT} from '@/config/constants/events';
import {NOTIFY_CHANNEL} from '@/config/constants/notifications';
import {showToast} from '@/navigation';
import {NotificationServices} from '@/navigation/push';
import {Services} from '@/session/services';
import {keepUnsent} from '@/session/unsent';
import {isImageAsset} from '@/utils/validators';
import type {Written} from './actions';

export type UploadState = 'onPrepare' | 'onProgress' | 'onSuccess' | 'onFailure';

/** Who listens to EVENT.uploadPostProcess gets these arguments. */
export type UploadPostProgressEvent = [
  state: UploadState,
  id: number,
  progress: number,
  post?: PostRecord,
  /** In milliseconds, when it isn't now that it happens. */
  at?: number,
];

export const emitProgress = (...message: UploadPostProgressEvent) =>
  Services.EventEmitter.emit(EVENT.uploadPostProcess, ...message);

const notify = (title: string, message = 'Ấn để tuỳ chọn') =>
  NotificationServices.localNotif({channel: NOTIFY_CHANNEL.default.id, title, message});

export const notifyStart = (assetType?: string) =>
  notify(
    isImageAsset(assetType) ? 'Đang tải ảnh lên' : 'Đang tải lên video',
    'Việc này có thể mất một vài phút. Vui lòng không tắt ứng dụng để việc tải lên không bị gián đoạn',
  );
export const notifySuccess = () => notify('Đã tải lên bài viết');

const NOT_POSTED = 'Không thể tải lên Vemalo';

/** The reason is the service's own, if it gave one. */
export function notifyFailure(reason?: string | null) {
  notify(NOT_POSTED);
  if (reason) showToast({message: reason});
}

/** What was written goes back to its form. Since the post leaves the feed, a toast always says so. */
export function giveBack({form, content}: Written, reason?: string | null) {
  keepUnsent(form, content);
  notifyFailure(reason || NOT_POSTED);
}

const logPayload = (event: string, post: CreatePostPayload) =>
  logUserInfo(event, {
    content_title: post.title,
    content_topics: post.topicId?.join(',') ?? '',
    post_content_type: String(post.contentType ?? ''),
    post_type: String(post.type ?? ''),
  }).catch(() => {});

export function reportSubmission(post: CreatePostPayload) {
  logPayload(FIREBASE_LOG_EVENT.editorSubmitPost, post);
}

export function reportFailure(id: number, post: CreatePostPayload) {
  logPayload(FIREBASE_LOG_EVENT.editorSubmitFailure, post);
  emitProgress('onFailure', id, 0);
}

export function reportSuccess(id: number, newPost?: PostRecord) {
  logPostEvent(FIREBASE_LOG_EVENT.editorSubmitSuccess, newPost ?? {}).catch(() => {});
  emitProgress('onSuccess', id, 100, newPost);
}
