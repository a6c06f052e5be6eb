import {useQueryClient} from '@tanstack/react-query';
import {useEffect, useRef} from 'react';
import {isVideoList, postKeys} from '@/api/posts';
import {commentKeys} from './cache/keys';

/**
 * For a screen that keeps comments itself. Once it has set the mark, the post's own screen, or
 * its video, loads the post and its comments anew when the user comes back to it.
 */
export function useRefreshedThread(postId: number) {
  const client = useQueryClient();
  const hasChanged = useRef(false);
  useEffect(
    () => () => {
      if (!hasChanged.current) return;
      client.invalidateQueries({queryKey: commentKeys.all(postId)});
      client.invalidateQueries({queryKey: postKeys.detail(postId)});
      client.invalidateQueries({predicate: isVideoList});
    },
    [client, postId],
  );
  return hasChanged;
}
