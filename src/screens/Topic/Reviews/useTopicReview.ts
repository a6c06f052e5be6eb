import {useQueryClient} from '@tanstack/react-query';
import {useEffect} from 'react';
import {logUserInfo} from '@/analytics/events';
import {reviewBoardKeys, reviewPostsQuery} from '@/api/reviews/board';
import {usePagedQuery} from '@/components/lists/usePagedQuery';
import {FIREBASE_LOG_EVENT} from '@/config/constants/analytics';

/** The posts of a category, or of all. The next visit of the board starts from the first page. */
export function useTopicReview(categoryId?: number) {
  const client = useQueryClient();
  const posts = usePagedQuery(reviewPostsQuery(categoryId));
  useEffect(() => () => client.removeQueries({queryKey: reviewBoardKeys.allPosts}), [client]);

  return {
    ...posts,
    /** Reads all loaded pages again, without holding the indicator. */
    refresh() {
      logUserInfo(FIREBASE_LOG_EVENT.feedReload).catch(() => {});
      return client.refetchQueries({queryKey: reviewBoardKeys.posts(categoryId), exact: true});
    },
  };
}
