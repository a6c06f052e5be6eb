import {useEffect, useRef} from 'react';
import {useDidMountEffect} from '@/components/hooks/useDidMountEffect';
import {PUBSUB_TOPIC, subscribe, unsubscribe} from '@/session/bus';
import {reportCard} from './reports';
import type {FeedCourseData} from './types';

/** The list around the card says when a user sees it; the card reports what she sees. */
export function useCardReports(shown: FeedCourseData | null | undefined) {
  const latest = useRef(shown);
  const subscriptions = useRef<string[]>([]);
  useEffect(() => {
    latest.current = shown;
  });

  useDidMountEffect(() => {
    if (!shown || subscriptions.current.length > 0) return;
    const report = (event: Parameters<typeof reportCard>[0]) => () => {
      const {course, title, practice} = latest.current ?? {};
      const postId = practice?.[0]?.post?.id;
      reportCard(event, {courseId: course?.id, courseStatus: course?.status, title, postId});
    };
    subscriptions.current = [
      subscribe(PUBSUB_TOPIC.FEED_COURSE_IMPRESSION, report('feed_practice_impression')),
      subscribe(PUBSUB_TOPIC.FEED_COURSE_VIEW_INSTANT, report('feed_practice_view')),
    ];
  }, [shown]);

  useEffect(
    () => () => {
      subscriptions.current.forEach(unsubscribe);
      subscriptions.current = [];
    },
    [],
  );
}
