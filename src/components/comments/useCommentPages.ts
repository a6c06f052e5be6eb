import {useCallback} from 'react';
import {useDispatch} from 'react-redux';
import type {CommentRecord} from '@/api/posts';
import {listOf} from '@/api/records';
import {usePagedList} from '@/components/lists/usePagedList';
import {askWorker} from '@/store/askWorker';
import {getPostComments} from '@/store/postDetail/actions';

const PAGE_SIZE = 10;

/** Reads the comments of a post page by page, newest first, and hands each page to `addPage`. */
export function useCommentPages(
  postId: number,
  addPage: (page: CommentRecord[]) => void,
  options?: {offsetBy: 'received'},
) {
  const dispatch = useDispatch();
  return usePagedList({
    ...options,
    pageSize: PAGE_SIZE,
    async load({offset}) {
      const page = await askWorker<CommentRecord[]>(({callbackSuccess, callbackError}) =>
        dispatch(getPostComments(postId, offset, callbackSuccess, callbackError, 'newest')),
      );
      addPage(listOf(page));
      return page;
    },
  });
}

/**
 * Takes the comments that `Comments` deletes out of the heading, and out of the place of the next page.
 * A negative number says that they come back.
 */
export const useDeletedComments = (stepBack: () => void, addToCount: (change: number) => void) =>
  useCallback(
    (deleted: number, parentId: number | null) => {
      // Replies have no place of their own in the pages.
      if (deleted > 0 && !parentId) stepBack();
      addToCount(-deleted);
    },
    [stepBack, addToCount],
  );
