// Finds what a video practice plays: its own film, and for locked users the course's advertisement.
import {useEffect, useRef, useState} from 'react';
import {getVideoCourseAds} from '@/api/courses/requests';
import type {PracticeFields} from '@/api/practice/records';
import {fetchVideoLink} from '@/api/practice/requests';
import {listOf} from '@/api/records';
import {useComponentDidDisappear, useComponentReturned} from '@/navigation/hooks';

/** A link that is known at once waits for the screen to stand still. */
const SETTLING = 500;

/** The link is missing while it is being found, and an empty text when there is none. */
export function useVideoLink(
  {video, postId}: PracticeFields,
  vemaloCourseId: number | null | undefined,
  componentId: string,
) {
  const [link, setLink] = useState<string>();
  const [attempt, setAttempt] = useState(0);
  const isCovered = useRef(false);
  const findAgain = () => setAttempt(attempt + 1);
  // A film that is found meanwhile would play unseen. A guest may come back signed in.
  useComponentDidDisappear(() => {
    isCovered.current = true;
  }, componentId);
  useComponentReturned(() => {
    isCovered.current = false;
    if (!link) findAgain();
  }, componentId);
  // biome-ignore lint/correctness/useExhaustiveDependencies: each attempt finds it anew
  useEffect(() => {
    setLink(undefined);
    const find = (found: string) => !isCovered.current && setLink(found);
    if (video && typeof video === 'string') {
      const timer = setTimeout(() => find(video), SETTLING);
      return () => clearTimeout(timer);
    }
    let isWanted = true;
    fetchVideoLink(vemaloCourseId, postId)
      .catch(() => undefined)
      .then(answer => isWanted && find((answer?.status === 1 && answer.data?.cdn) || ''));
    return () => {
      isWanted = false;
    };
  }, [video, postId, vemaloCourseId, attempt]);
  return {link, giveUp: () => setLink(''), findAgain};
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
