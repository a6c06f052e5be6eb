import {useQueryClient} from '@tanstack/react-query';
import {useCallback, useEffect, useRef} from 'react';
import {isVideoList} from '@/api/posts';
import {useIsOpen} from '@/components/hooks/useIsOpen';
import {readAgain} from './cache/thread';

/**
 * For a screen that keeps comments itself. Returns what notes that it has changed some: the post's own
 * screen, or its video, then loads the post and its comments anew when the user comes back to it. A
 * change may be stored only after that, and is noted once more then.
 */
export function useRefreshedThread(postId: number) {
  const client = useQueryClient();
  const isOpen = useIsOpen();
  const hasChanged = useRef(false);
  const refresh = useCallback(() => {
    readAgain(client, postId);
    client.invalidateQueries({predicate: isVideoList});
  }, [client, postId]);
  useEffect(
    () => () => {
      if (hasChanged.current) refresh();
    },
    [refresh],
  );
  return () => {
    hasChanged.current = true;
    if (!isOpen()) refresh();
  };
}
