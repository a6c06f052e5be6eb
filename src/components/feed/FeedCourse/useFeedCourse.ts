import {useQuery} from '@tanstack/react-query';
import type {FeedCourseData} from '@/api/feed/records';
import {fetchFeedCourse} from '@/api/feed/requests';
import type {Query} from '@/api/requestUrl';

export const feedCourseKeys = {
  /** The card as it opens. */
  today: ['feed', 'course'] as const,
  lesson: (courseId?: number | null, queryParam?: Query | null) =>
    ['feed', 'course', courseId, queryParam] as const,
};

/** The cache keeps no missing value, so an answer without data is null. */
export const readFeedCourse = async (queryParam?: Query | null): Promise<FeedCourseData | null> =>
  (await fetchFeedCourse<FeedCourseData>(queryParam ?? undefined)) ?? null;

/** What the card shows when it opens; read anew each time it does. */
export function useFeedCourse() {
  const {data, isLoading, isError} = useQuery({
    queryKey: feedCourseKeys.today,
    queryFn: () => readFeedCourse(),
    refetchOnMount: 'always',
  });
  return {data, isLoading, isError};
}
