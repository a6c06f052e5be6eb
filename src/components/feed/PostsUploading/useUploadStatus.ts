/*
 * Follows the status of one upload and, while it is under way, asks the platform how it stands
 * whenever the application comes to the front. An end found that way goes out through the same
 * kind of report as other progress, not into a state kept here.
 */
import {useEffect, useSyncExternalStore} from 'react';
import {AppState} from 'react-native';
import {BackgroundUpload, STATE} from '@/platform/backgroundUpload';
import {emitProgress} from '@/store/uploads/reports';
import {onUploadStatusChange, uploadStatusOf} from '@/store/uploads/status';

/**
 * A failed query becomes undefined, which matches no state, so nothing is reported. A cancelled
 * work counts as a failure.
 */
async function catchUp(id: number) {
  const state = await BackgroundUpload.getCurrentState(id).catch(() => undefined);
  if (state === STATE.SUCCESS) emitProgress('onSuccess', id, 100);
  if (state === STATE.FAILED || state === STATE.CANCELLED) emitProgress('onFailure', id, 0);
}

/** How an upload stands. A work may have ended unheard while the application was not in front. */
export function useUploadStatus(id: number) {
  const status = useSyncExternalStore(onUploadStatusChange, () => uploadStatusOf(id));
  const isUnderWay = status.uploadState === 'onPrepare' || status.uploadState === 'onProgress';

  useEffect(() => {
    // Once the status has left these two states the listener is removed, so a return to the front
    // asks no more.
    if (!isUnderWay) return;
    const subscription = AppState.addEventListener('change', state => {
      if (state === 'active') catchUp(id);
    });
    return () => subscription.remove();
  }, [id, isUnderWay]);

  return status;
}
