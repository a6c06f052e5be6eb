/*
 * Reads all that the advertising card needs as one query, so course, watchers and button arrive
 * together. The hook around it refetches on each mount and whenever the bus announces a change of
 * the pregnancy.
 */
import {useQuery} from '@tanstack/react-query';
import {useEffect} from 'react';
import {getCourseV6, getCourseWatching} from '@/api/courses/requests';
import {requestConfigFeedCourseButton} from '@/config/remoteConfig';
import {PUBSUB_TOPIC, subscribe, unsubscribe} from '@/session/bus';

/**
 * The steps run in sequence because the watchers are asked for by the id in the first answer. If
 * one request rejects, the whole read fails.
 */
async function readAdvertisedCourse() {
  const {data: course} = (await getCourseV6()).data;
  const {data: watching} = (await getCourseWatching(course?.course?.id)).data;
  const button = await requestConfigFeedCourseButton();
  return {course, watching, button};
}

/** What the card advertises; read anew when something has changed in the family. */
export function useAdvertisedCourse() {
  const {data, isLoading, isFetching, isError, refetch} = useQuery({
    queryKey: ['feed', 'advertised-course'],
    queryFn: readAdvertisedCourse,
    staleTime: 0,
    refetchOnMount: 'always',
    refetchOnWindowFocus: false,
    retry: false,
  });
  useEffect(() => {
    const token = subscribe(PUBSUB_TOPIC.PREGNANT_UPDATED, () => refetch());
    return () => unsubscribe(token);
  }, [refetch]);

  // Watchers are hidden during a refetch and after a failure, while the course of the last good
  // read stays on display.
  return {
    data: data?.course,
    watching: isFetching || isError ? [] : (data?.watching ?? []),
    button: data?.button,
    isLoading,
  };
}
