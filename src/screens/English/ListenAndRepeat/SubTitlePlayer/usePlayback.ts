// When the video of a practice plays, where it stops, and when its controls show.
import {useEffect, useImperativeHandle, useRef, useState} from 'react';
import {AppState} from 'react-native';
import {useSharedValue} from 'react-native-reanimated';
import {useLatestCallback} from '@/components/hooks/useLatestCallback';
import {useTimer} from '@/components/hooks/useTimer';
import {useComponentDidDisappear} from '@/navigation/hooks';
import {useNavigationContext} from '@/navigation/NavigationContext';
import {showAlert} from '@/platform/alert';
import type {VideoHandle, VideoProps} from '@/platform/video';
import type {SubTitlePlayerProps} from './types';

/** Milliseconds until the controls of a playing video hide. */
const HIDE_AFTER = {play: 3000, tap: 2000};

export function usePlayback({ref, withRepeat, seekPoints = [], ...on}: SubTitlePlayerProps) {
  const video = useRef<VideoHandle>(null);
  const [isPaused, setIsPaused] = useState(true);
  const [showsControls, setShowsControls] = useState(true);
  const [status, setStatus] = useState<'loading' | 'ready' | 'finished'>('loading');
  const [duration, setDuration] = useState(0);
  const [afterPause, setAfterPause] = useState<{run: () => void}>();
  // Five reports come each second, and none of them draws the player anew.
  const animatedTime = useSharedValue(0);
  const playback = useRef({furthest: 0, cueIndex: 0, hasEnded: false, hasPlayed: false}).current;
  const hideTimer = useTimer();

  function setControls(areShown: boolean, hideAfter?: number) {
    hideTimer.stop();
    setShowsControls(areShown);
    if (hideAfter) hideTimer.start(() => setShowsControls(false), hideAfter);
  }

  function setTime(seconds: number) {
    playback.furthest = Math.max(playback.furthest, seconds);
    animatedTime.value = seconds;
  }

  function seekTo(seconds: number) {
    video.current?.seek(seconds);
    setTime(seconds);
  }

  function pauseVideo(then?: () => void) {
    setIsPaused(true);
    setControls(true);
    if (then) setAfterPause({run: then});
  }
  // The video is a child, so its own effect has paused it by now.
  useEffect(() => {
    afterPause?.run();
  }, [afterPause]);

  function play() {
    setIsPaused(false);
    if (withRepeat) {
      const sentence = seekPoints[playback.cueIndex];
      if (sentence) seekTo(sentence[0]);
      return;
    }
    if (!playback.hasPlayed) on.logVideoPlayEvent?.();
    playback.hasPlayed = true;
    setControls(true, HIDE_AFTER.play);
  }

  function replay() {
    seekTo(0);
    setIsPaused(false);
    setStatus('ready');
    on.logVideoPlayEvent?.();
  }

  useImperativeHandle(ref, () => ({
    seekTo,
    skipSubIndex() {
      playback.cueIndex += 1;
    },
    playVideo() {
      // A video that has ended would begin anew.
      if (status === 'finished') return;
      setIsPaused(false);
      setControls(false);
    },
    pauseVideo,
    getReached: () => ({duration: playback.furthest, videoDuration: duration}),
  }));

  const onLeft = useLatestCallback(() => {
    if (!isPaused) pauseVideo();
  });
  useComponentDidDisappear(onLeft, useNavigationContext().componentId);
  useEffect(() => {
    const appStates = AppState.addEventListener('change', state => {
      if (/inactive|background/.test(state)) onLeft();
    });
    return () => appStates.remove();
  }, [onLeft]);

  const reports: Partial<VideoProps> = {
    onLoad(loaded) {
      on.onLoad?.(loaded);
      setDuration(loaded.duration);
      setStatus('ready');
    },
    onProgress(progress) {
      const time = progress.currentTime;
      // The listener may seek, and then its time is the newer one.
      setTime(time);
      on.onProgress?.(progress);
      const sentence = withRepeat && !playback.hasEnded && seekPoints[playback.cueIndex];
      if (sentence && time > sentence[0] && time >= sentence[1]) setIsPaused(true);
    },
    onEnd() {
      on.onEnd?.();
      playback.hasEnded = true;
      setTime(duration);
      setStatus('finished');
      pauseVideo();
    },
    onError(error) {
      setStatus('finished');
      pauseVideo();
      on.onError?.(error);
      showAlert({
        title: 'Thông báo',
        message: 'Video đã xảy ra sự cố. Vui lòng thử lại sau ít phút!',
      });
    },
    onPlayRefused: () => pauseVideo(),
  };

  return {
    video,
    reports,
    status,
    isPaused,
    showsControls,
    duration,
    animatedTime,
    play,
    replay,
    pause: () => pauseVideo(),
    toggleControls: () => setControls(!showsControls, isPaused ? undefined : HIDE_AFTER.tap),
  };
}
