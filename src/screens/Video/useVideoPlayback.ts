import {useCallback, useEffect, useRef, useState} from 'react';
import {useSharedValue} from 'react-native-reanimated';
import {getPostContent, type ListTraits, setSourceEvent, useAnalytics} from '@/analytics';
import type {PostRecord} from '@/api/posts';
import {useLatestCallback} from '@/components/hooks/useLatestCallback';
import {showToast} from '@/navigation';
import {useComponentDidDisappear} from '@/navigation/hooks';
import type {SharedPosition} from '@/navigation/params';
import type {VideoHandle, VideoProps} from '@/platform/video';

export type PlaybackOptions = SharedPosition & {
  post: PostRecord;
  /** The page that plays. */
  active: boolean;
  /** The post that the feed was opened with: only that one shares its position. */
  initialPostId: number;
  analyticsTraits: ListTraits;
  componentId: string;
  onEnd: () => void;
};

/** How the video of one page plays. The position in milliseconds changes without drawing the page. */
export function useVideoPlayback({
  post,
  active,
  initialPostId,
  timeVideo,
  getTimeVideo,
  analyticsTraits,
  componentId,
  onEnd,
}: PlaybackOptions) {
  const analytics = useAnalytics();
  const video = useRef<VideoHandle>(null);
  const position = useSharedValue(0);
  const [duration, setDuration] = useState(0);
  /** No part of the video has been played yet. */
  const [isLoading, setIsLoading] = useState(true);
  const [isRefused, setIsRefused] = useState(false);
  const [paused, setPaused] = useState(!active);
  const [wasActive, setWasActive] = useState(active);
  if (active !== wasActive) {
    setWasActive(active);
    setPaused(!active);
  }

  const isActive = useRef(active);
  useEffect(() => {
    isActive.current = active;
    if (active) video.current?.seek(0);
  }, [active]);

  const pauseVideo = useCallback(() => setPaused(true), []);
  /** A tap tries again. */
  const [hasFailed, setHasFailed] = useState(false);
  const togglePlay = useCallback(() => {
    // A sheet may close when the feed has moved on: another page plays then.
    if (!isActive.current) return;
    if (!hasFailed) return setPaused(isPaused => !isPaused);
    setHasFailed(false);
    video.current?.seek(position.value / 1000);
    setPaused(false);
  }, [hasFailed, position]);
  useComponentDidDisappear(() => {
    // Nothing plays behind another screen: the feed builds this page anew when it comes back.
    isActive.current = false;
    pauseVideo();
  }, componentId);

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

  const shared = post.id === initialPostId ? timeVideo : undefined;
  /** Before it has taken over the shared position, the player has none to share. */
  const isInStep = useRef(false);

  const events: Partial<VideoProps> = {
    onLoadStart: () => {
      isInStep.current = false;
    },
    onLoad: loaded => setDuration(loaded.duration * 1000),
    onReadyForDisplay: () => {
      if (shared?.current) video.current?.seek(shared.current);
      isInStep.current = true;
    },
    onProgress: ({currentTime}) => {
      position.value = currentTime * 1000;
      // A browser reports also what it loads.
      if (currentTime === 0) return;
      if (shared?.current && isInStep.current) getTimeVideo?.(currentTime);
      setIsLoading(false);
    },
    onEnd: () => {
      setPaused(true);
      onEnd();
    },
    onError: () => {
      setHasFailed(true);
      setPaused(true);
      showToast({message: 'Đã xảy ra lỗi, xin hãy thử comment lại sau!'});
    },
    onPlayRefused: () => {
      setIsRefused(true);
      setPaused(true);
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
  };
}
