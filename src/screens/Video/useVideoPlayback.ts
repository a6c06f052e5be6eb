import {useCallback, useEffect, useRef, useState} from 'react';
import {useSharedValue} from 'react-native-reanimated';
import {getPostContent, type ListTraits, setSourceEvent, useAnalytics} from '@/analytics';
import type {PostRecord} from '@/api/posts';
import {useLatestCallback} from '@/components/hooks/useLatestCallback';
import {showToast} from '@/navigation';
import {useComponentDidAppear, useComponentDidDisappear} from '@/navigation/hooks';
import type {SharedPosition} from '@/navigation/params';
import {host} from '@/platform/navigation';
import type {VideoHandle, VideoProps} from '@/platform/video';

export type PlaybackOptions = SharedPosition & {
  post: PostRecord;
  /** The page that plays. */
  active: boolean;
  /** The post that the feed was opened with: only that one shares its position. */
  initialPostId: number;
  analyticsTraits: ListTraits;
  componentId: string;
  /** The video has ended, and its viewer has done nothing since. */
  onLeftAlone: () => void;
};

const LEFT_ALONE_AFTER = 3000;

/** How the video of one page plays. The position in milliseconds changes without drawing the page. */
export function useVideoPlayback({
  post,
  active,
  initialPostId,
  timeVideo,
  getTimeVideo,
  analyticsTraits,
  componentId,
  onLeftAlone,
}: PlaybackOptions) {
  const analytics = useAnalytics();
  const video = useRef<VideoHandle>(null);
  const position = useSharedValue(0);
  const [duration, setDuration] = useState(0);
  /** No part of the video has been played yet. */
  const [isLoading, setIsLoading] = useState(true);
  const [isRefused, setIsRefused] = useState(false);
  /** Once a video has ended and its viewer does anything, it counts as stopped. */
  const [stage, setStage] = useState<'playing' | 'stopped' | 'ended'>('playing');
  /** A sheet or another screen lies over the video. */
  const [isCovered, setIsCovered] = useState(false);
  const paused = !active || isCovered || stage !== 'playing';
  const [wasActive, setWasActive] = useState(active);
  if (active !== wasActive) {
    setWasActive(active);
    setStage('playing');
  }

  useEffect(() => {
    if (active) video.current?.seek(0);
  }, [active]);

  const stay = useCallback(() => setStage(old => (old === 'ended' ? 'stopped' : old)), []);
  const pauseVideo = useCallback(() => {
    stay();
    setIsCovered(true);
  }, [stay]);
  const resumeVideo = useCallback(() => setIsCovered(false), []);
  useComponentDidDisappear(pauseVideo, componentId);
  useComponentDidAppear(() => {
    // The sheet that she left from may still be open.
    host.whenFree(componentId).then(isFree => isFree && resumeVideo());
  }, componentId);

  const [isReading, setIsReading] = useState(false);
  const isWaiting = stage === 'ended' && !isReading;
  const moveOn = useLatestCallback(onLeftAlone);
  useEffect(() => {
    if (!isWaiting) return;
    let timer: ReturnType<typeof setTimeout> | undefined;
    let isOver = false;
    // A menu may be open over the video.
    host.whenFree(componentId).then(isFree => {
      if (isFree && !isOver) timer = setTimeout(moveOn, LEFT_ALONE_AFTER);
    });
    return () => {
      isOver = true;
      clearTimeout(timer);
    };
  }, [isWaiting, moveOn, componentId]);

  /** A tap tries again. */
  const [hasFailed, setHasFailed] = useState(false);
  const togglePlay = () => {
    setStage(paused ? 'playing' : 'stopped');
    setIsCovered(false);
    if (!hasFailed) return;
    setHasFailed(false);
    video.current?.seek(position.value / 1000);
  };

  const reportProgress = useLatestCallback(() => {
    if (isLoading) return;
    analytics.post?.('post_video_progress', {
      ...setSourceEvent(analyticsTraits),
      post_id: String(post.id),
      ad_id: String(post.ads?.id),
      ad_type: post.ads?.type,
      position: '',
      duration: Math.round(duration),
      progress: Math.round(position.value),
      ...getPostContent(post),
    });
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: each change is reported
  useEffect(() => reportProgress(), [paused]);
  const reportClosing = useLatestCallback(() => {
    if (!paused) reportProgress();
  });
  useEffect(() => reportClosing, [reportClosing]);

  const shared = post.id === initialPostId ? timeVideo : undefined;
  /** Before it has taken over the shared position, the player has none to share. */
  const isInStep = useRef(false);

  const events: Partial<VideoProps> = {
    onLoadStart: () => {
      isInStep.current = false;
    },
    onLoad: loaded => setDuration(loaded.duration * 1000),
    onReadyForDisplay: () => {
      if (shared?.current && !isInStep.current) video.current?.seek(shared.current);
      isInStep.current = true;
    },
    onProgress: ({currentTime}) => {
      position.value = currentTime * 1000;
      // A browser reports also what it loads.
      if (currentTime === 0) return;
      if (shared?.current && isInStep.current) getTimeVideo?.(currentTime);
      setIsLoading(false);
    },
    onEnd: () => setStage('ended'),
    onError: () => {
      setHasFailed(true);
      setStage('stopped');
      if (active) showToast({message: 'Đã xảy ra lỗi, xin hãy thử comment lại sau!'});
    },
    onPlayRefused: () => {
      setIsRefused(true);
      setStage('stopped');
    },
  };
  return {
    video,
    events,
    position,
    duration,
    paused,
    /** After a failure, and in a browser that waits for a tap, there is nothing to wait for. */
    isLoading: isLoading && !isRefused && !hasFailed,
    togglePlay,
    pauseVideo,
    resumeVideo,
    stay,
    setIsReading,
  };
}
