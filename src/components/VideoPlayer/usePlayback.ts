// Whether the video plays, waits or has ended, and for how long it has been watched. It stops when
// its screen or the application leaves the front.
import {type ComponentProps, useCallback, useEffect, useRef, useState} from 'react';
import {AppState} from 'react-native';
import {WatchClock} from '@/components/video/ContextVideo/WatchClock';
import {useComponentDidAppear, useComponentDidDisappear} from '@/navigation/hooks';
import type {Video, VideoHandle} from '@/platform/video';
import {duration, progress} from './position';

export function usePlayback(componentId: string, ownersClock?: WatchClock) {
  const [paused, setPaused] = useState(false);
  /** What the user wants; a drag pauses the video without changing it. */
  const [isPlaying, setIsPlaying] = useState(true);
  const [isLoading, setIsLoading] = useState(false);
  const [hasNoData, setHasNoData] = useState(false);
  const [hasEnded, setHasEnded] = useState(false);
  const video = useRef<VideoHandle>(null);
  const [clock] = useState(() => ownersClock ?? new WatchClock());

  const setPlaying = useCallback((plays: boolean) => {
    setIsPlaying(plays);
    setPaused(!plays);
  }, []);
  const leave = useCallback(() => {
    setPlaying(false);
    progress.set(null);
  }, [setPlaying]);

  useComponentDidDisappear(leave, componentId);
  // The player of a screen that lay over this one has left its own length behind.
  useComponentDidAppear(
    useCallback(() => duration.set(clock.length), [clock]),
    componentId,
  );
  useEffect(() => {
    const states = AppState.addEventListener('change', state => {
      if (state !== 'active') setPlaying(false);
    });
    return () => {
      states.remove();
      progress.set(null);
    };
  }, [setPlaying]);
  const isAtRest = paused || isLoading;
  useEffect(() => clock.setPaused(isAtRest), [clock, isAtRest]);
  useEffect(() => () => clock.setPaused(true), [clock]);

  const videoProps = {
    ref: video,
    paused,
    onLoadStart: () => setIsLoading(true),
    onLoad(loaded) {
      setIsLoading(false);
      clock.length = loaded.duration;
      duration.set(loaded.duration);
      clock.start();
      clock.setPaused(isAtRest);
    },
    onBuffer: ({isBuffering}) => setIsLoading(isBuffering),
    onProgress(report) {
      progress.set(report);
      setHasNoData(report.playableDuration === 0);
      if (report.playableDuration > 0) setIsLoading(false);
    },
    onSeek: () => setHasNoData(false),
  } satisfies Partial<ComponentProps<typeof Video>>;

  return {
    videoProps,
    isPlaying,
    isWaiting: isLoading || (hasNoData && !hasEnded),
    hasEnded,
    setPlaying,
    setPaused,
    setHasEnded,
    seek: (seconds: number) => video.current?.seek(seconds),
    readWatchTime: () =>
      clock.read({duration: clock.length, currentTime: progress.get()?.currentTime ?? 0}),
    resetWatchTime: () => clock.reset(),
  };
}
