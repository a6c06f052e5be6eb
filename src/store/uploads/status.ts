// The last that was heard of each upload. It is kept here, so that a placeholder which is drawn late
// or anew shows how its upload stands.
import type {PostRecord} from '@/api/posts/records';
import {EVENT} from '@/config/constants/events';
import {Services} from '@/session/services';
import type {UploadPostProgressEvent, UploadState} from './reports';

export type UploadStatus = {
  uploadState: UploadState;
  progress: number;
  /** The created post, when it is known. */
  post?: PostRecord;
  /** When it happened, in milliseconds. */
  at: number;
};

const PREPARING: UploadStatus = {uploadState: 'onPrepare', progress: 0, at: 0};

const statuses = new Map<number, UploadStatus>();
const listeners = new Set<() => void>();

export const uploadStatusOf = (id: number) => statuses.get(id) ?? PREPARING;

export function onUploadStatusChange(listener: () => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

Services.EventEmitter.on(
  EVENT.uploadPostProcess,
  (...[uploadState, id, progress, post, at = Date.now()]: UploadPostProgressEvent) => {
    const last = uploadStatusOf(id);
    if (last.uploadState === uploadState && last.progress === progress) return;
    statuses.set(id, {uploadState, progress, post, at});
    for (const listener of listeners) listener();
  },
);
