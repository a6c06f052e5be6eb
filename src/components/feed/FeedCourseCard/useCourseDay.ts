import {useQuery} from '@tanstack/react-query';
import {useState} from 'react';
import type {PracticePost, UserWatchingItem} from '@/api/courses/records';
import {
  getCommentLecture,
  getCourseWatching,
  getPostDetail,
  getPregnantAssistantDetail,
} from '@/api/courses/requests';
import {useDidMountEffect} from '@/components/hooks/useDidMountEffect';
import {PRACTICE_TYPE} from '@/config/constants/practices';
import {requestConfigFeedCourseButton} from '@/config/remoteConfig';
import {ownsNothing} from '../FeedCourse/reports';
import type {CourseDay, FeedCourseDay} from './types';

const VIDEO_PRACTICES: readonly unknown[] = [PRACTICE_TYPE.knowledge, PRACTICE_TYPE.light];

/** The whole post would be kept on the device with each day. */
const toPicture = (post?: PracticePost): PracticePost | null =>
  post ? {id: post.id, images: post.images?.slice(0, 1)} : null;

async function readDay(courseId: number, asked: CourseDay['queryParam']): Promise<FeedCourseDay> {
  // The card finds it in `Storage`.
  await requestConfigFeedCourseButton();
  const {week, day} = asked ?? {};
  const {data: record} = (await getPregnantAssistantDetail({week, day, courseId})).data;
  if (!record) throw new Error('The course has no such day');

  const practice = record.practices?.[0];
  const postId = practice?.content?.postId;
  const [post, questions, watching] = await Promise.all([
    postId ? getPostDetail(postId) : null,
    practice?.id ? getCommentLecture(practice.id) : null,
    getCourseWatching(courseId),
  ]);
  const status = record.course?.status;
  return {
    ...record,
    week,
    day,
    postDetail: toPicture(post?.data.data),
    postComment: questions?.data.data?.posts?.[0] ?? null,
    hasVideo: VIDEO_PRACTICES.includes(practice?.type),
    isPremium: status == null || !ownsNothing(status),
    watching: watching.data.data ?? [],
  };
}

const NOBODY: UserWatchingItem[] = [];

export const todayOf = (days: CourseDay[]) => days.find(({active}) => active) ?? days[0];

/**
 * The selected day: today, until another is chosen. While a day is on its way, and when it can't be
 * had, the record of the one before stays.
 */
export function useCourseDay(days: CourseDay[], courseId: number) {
  const [choice, setChoice] = useState<{madeIn: CourseDay[]; day: CourseDay}>();
  const active = choice?.madeIn === days ? choice.day : todayOf(days);

  const {data, isLoading, isFetching, isError, refetch} = useQuery({
    queryKey: ['feed', 'course-day', courseId, active?.id],
    queryFn: () => readDay(courseId, active?.queryParam),
    staleTime: 0,
    refetchOnMount: 'always',
    refetchOnWindowFocus: false,
    retry: false,
  });
  // New days come whenever the feed is read anew.
  useDidMountEffect(() => {
    refetch({cancelRefetch: false});
  }, [days]);

  const [latest, setLatest] = useState(data);
  if (data && data !== latest) setLatest(data);

  return {
    active,
    record: data ?? latest,
    /** Who is in the course now; those of an earlier look may have left. */
    watching: isFetching || isError ? NOBODY : (data?.watching ?? NOBODY),
    isLoading,
    select: (day: CourseDay) => setChoice({madeIn: days, day}),
  };
}
