import {memo, useEffect, useSyncExternalStore} from 'react';
import {useSelector, useStore} from 'react-redux';
import {onUnsentChanged} from '@/session/unsent';
import type {RootState} from '@/store';
import {countWaiting, takeUpWaiting} from '@/store/uploads/waiting';
import {UploadingPostItem} from './UploadingPostItem';

type PostsUploadingProps = {
  /** When the list below was read. A post that was created before is left to that list. */
  listReadAt?: number | null;
};

/** The posts that the user has handed in, newest first, as they will look. */
export const PostsUploading = memo(function PostsUploading({listReadAt}: PostsUploadingProps) {
  const store = useStore<RootState>();
  const entries = useSelector((state: RootState) => state.uploadingPosts.data);
  const waiting = useSyncExternalStore(onUnsentChanged, countWaiting);
  useEffect(() => {
    if (waiting > 0) takeUpWaiting(store);
  }, [waiting, store]);

  return entries.map((entry, index) => (
    <UploadingPostItem key={entry.id} data={entry} index={index} listReadAt={listReadAt ?? 0} />
  ));
});
