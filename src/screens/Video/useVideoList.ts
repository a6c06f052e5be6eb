import {useInfiniteQuery} from '@tanstack/react-query';
import {useEffect, useMemo, useRef} from 'react';
import {fetchPostVideos, type PostRecord, postKeys} from '@/api/posts';
import type {ParamsOf} from '@/navigation/params';
import type {Screens} from '@/navigation/Screens';

const PAGE_SIZE = 20;

/** Stands for a post that is gone: its page says so. */
const nothing = [{} as PostRecord];

const hasVideo = ({videos}: PostRecord) => Boolean(videos?.[0]?.url);

/**
 * Each page starts with the opened post, which must not come again. Others need something to play.
 * What was shown before keeps its place, since one of them may be playing.
 */
function joined(pages: PostRecord[][], shown: readonly PostRecord[]): PostRecord[] {
  const posts = new Map<number, PostRecord>();
  for (const post of pages.flat()) {
    if (posts.size === 0 || (hasVideo(post) && !posts.has(post.id))) posts.set(post.id, post);
  }
  if (posts.size === 0) return nothing;
  const kept = shown.filter(({id}) => posts.has(id)).map(post => [post.id, post] as const);
  return [...new Map([...kept, ...posts]).values()];
}

/** The opened post and, after it, the other video posts of its topic. */
export function useVideoList(
  initialItem: ParamsOf<typeof Screens.Videos>['initialItem'],
  shouldLoadPost: boolean,
) {
  const postId = Number(initialItem?.id) || 0;
  const opened = useMemo(() => ({...initialItem, id: postId}), [initialItem, postId]);

  const {data, isLoading, isFetching, hasNextPage, fetchNextPage, refetch} = useInfiniteQuery({
    queryKey: postKeys.videos(postId),
    queryFn: ({pageParam}) => fetchPostVideos(postId, pageParam),
    initialPageParam: 0,
    getNextPageParam: (lastPage, pages) =>
      lastPage.length > 0 ? PAGE_SIZE * pages.length : undefined,
    refetchOnMount: 'always',
    initialData: shouldLoadPost && postId > 0 ? {pages: [[opened]], pageParams: [0]} : undefined,
    enabled: postId > 0,
  });

  const shown = useRef<readonly PostRecord[]>([]);
  const posts = useMemo(() => {
    if (data) return joined(data.pages, shown.current);
    return postId > 0 ? [opened] : nothing;
  }, [data, opened, postId]);
  useEffect(() => {
    shown.current = posts;
  }, [posts]);
  const loadNext = () => {
    // Also while pages that were kept are being read again.
    if (hasNextPage && !isFetching) fetchNextPage();
  };
  // A video that came with the opened post plays, whatever becomes of the list.
  const [first] = posts;
  const hasFailed = !isFetching && first !== nothing[0] && !(first && hasVideo(first));
  return {posts, isLoading, isFetching, hasFailed, loadNext, retry: () => refetch()};
}
