import {useQuery} from '@tanstack/react-query';
import {useEffect, useState} from 'react';
import {useSelector} from 'react-redux';
import type {PracticePost, UserWatchingItem} from '@/api/courses/records';
import {
  getCommentLecture,
  getCourseWatching,
  getPostDetail,
  getPregnantAssistantDetail,
} from '@/api/courses/requests';
import {useDidMountEffect} from '@/components/hooks/useDidMountEffect';
import {useRetryOnReturn} from '@/components/hooks/useRetryOnReturn';
import {PRACTICE_TYPE} from '@/config/constants/practices';
import {requestConfigFeedCourseButton} from '@/config/remoteConfig';
import {showToast} from '@/navigation';
import type {RootState} from '@/store';
import {ownsNothing} from '../FeedCourse/reports';
import {todayOf} from './pregnancyDays';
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

/**
 * The selected day: today, until another is chosen. While a day is on its way, the record of the one
 * before stays. When a chosen day can't be had, that one is selected again; today has no record then.
 */
export function useCourseDay(days: CourseDay[], courseId: number) {
  const [choice, setChoice] = useState<{madeIn: CourseDay[]; day: CourseDay}>();
  const chosen = choice?.madeIn === days ? choice.day : undefined;
  const wanted = chosen ?? todayOf(days);

  const {data, isLoading, isFetching, isError, refetch} = useQuery({
    queryKey: ['feed', 'course-day', courseId, wanted?.id],
    queryFn: () => readDay(courseId, wanted?.queryParam),
    staleTime: 0,
    refetchOnMount: 'always',
    refetchOnWindowFocus: false,
    ...(chosen && {retry: false}),
  });
  const retry = () => void refetch({cancelRefetch: false});
  useRetryOnReturn(isError && !chosen, retry);
  // New days come whenever the feed is read anew.
  useDidMountEffect(retry, [days]);
  // Who has bought the course is offered it no longer.
  const status = useSelector(
    ({courses}: RootState) => courses.inventory.find(({id}) => id === courseId)?.status,
  );
  useDidMountEffect(() => void (status && refetch()), [status]);

  const [latest, setLatest] = useState(data);
  if (data && data !== latest) setLatest(data);

  const hasFailed = isError && !data;
  const isTodayLost = hasFailed && !chosen;
  if (isTodayLost && latest) setLatest(undefined);

  const record = data ?? latest;
  useEffect(() => {
    if (hasFailed && latest && chosen) showToast({message: 'Đã xảy ra lỗi, vui lòng thử lại sau!'});
  }, [hasFailed, latest, chosen]);
  const known = hasFailed && latest && days.find(({id}) => id === `${record?.week}${record?.day}`);

  return {
    active: known || wanted,
    record,
    /** Who is in the course now; those of an earlier look may have left. */
    watching: isFetching || isError ? NOBODY : (data?.watching ?? NOBODY),
    isLoading,
    isTodayLost,
    retry,
    select(day: CourseDay) {
      if (day.id === wanted?.id) refetch();
      else setChoice({madeIn: days, day});
    },
  };
}
