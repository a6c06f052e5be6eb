// Finds what a video practice plays: its own film, and for locked users the course's advertisement.
import {useEffect, useState} from 'react';
import {getVideoCourseAds} from '@/api/courses/requests';
import type {PracticeFields} from '@/api/practice/records';
import {fetchVideoLink} from '@/api/practice/requests';
import {listOf} from '@/api/records';
import {useComponentReturned} from '@/navigation/hooks';
import {useIsInView} from '@/platform/navigation/useIsInView';

/** A link that is known at once waits for the screen to stand still. */
const SETTLING = 500;

/** The link is missing while it is being found, and an empty text when there is none. */
export function useVideoLink(
  {video, postId}: PracticeFields,
  vemaloCourseId: number | null | undefined,
  componentId: string,
) {
  const [found, setFound] = useState<string>();
  const [link, setLink] = useState<string>();
  const [attempt, setAttempt] = useState(0);
  // A film that is found while another screen covers this one would play unseen.
  const isInView = useIsInView(componentId);
  if (isInView && link !== found) setLink(found);
  // A guest may come back signed in. Until there is a film, what she has seen stays.
  useComponentReturned(() => {
    if (found === '') setAttempt(attempt + 1);
  }, componentId);
  // biome-ignore lint/correctness/useExhaustiveDependencies: each attempt finds it anew
  useEffect(() => {
    if (video && typeof video === 'string') {
      const timer = setTimeout(() => setFound(video), SETTLING);
      return () => clearTimeout(timer);
    }
    let isWanted = true;
    fetchVideoLink(vemaloCourseId, postId)
      .catch(() => undefined)
      .then(answer => isWanted && setFound((answer?.status === 1 && answer.data?.cdn) || ''));
    return () => {
      isWanted = false;
    };
  }, [video, postId, vemaloCourseId, attempt]);
  function findAgain() {
    setFound(undefined);
    setAttempt(attempt + 1);
  }
  return {link, giveUp: () => setFound(''), findAgain};
}

type VideoAd = {url: string};

export function useVideoAd(courseId: number | null | undefined, isLocked: boolean) {
  const [ad, setAd] = useState<VideoAd | null>(null);
  useEffect(() => {
    if (!isLocked || !courseId) return;
    getVideoCourseAds<VideoAd | null>(courseId).then(
      response => {
        const [first] = listOf(response.data?.data);
        if (first?.url) setAd(first);
      },
      () => {},
    );
  }, [courseId, isLocked]);
  return ad;
}
