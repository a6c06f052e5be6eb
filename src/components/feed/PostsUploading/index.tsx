import {memo} from 'react';
import {useSelector} from 'react-redux';
import type {RootState} from '@/store';
import {UploadingPostItem} from './UploadingPostItem';

type PostsUploadingProps = {
  /** When the list below was read. A post that was created before is left to that list. */
  listReadAt?: number | null;
};

/** The posts that the user has handed in, newest first, as they will look. */
export const PostsUploading = memo(function PostsUploading({listReadAt}: PostsUploadingProps) {
  const entries = useSelector((state: RootState) => state.uploadingPosts.data);
  return entries.map((entry, index) => (
    <UploadingPostItem key={entry.id} data={entry} index={index} listReadAt={listReadAt ?? 0} />
  ));
});
