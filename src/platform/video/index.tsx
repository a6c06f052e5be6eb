import {useEventListener} from 'expo';
import {lockAsync, OrientationLock} from 'expo-screen-orientation';
import {useVideoPlayer, VideoView} from 'expo-video';
import {useEffect, useEffectEvent, useImperativeHandle, useRef, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {Poster} from './Poster';
import type {PlaybackProgress, VideoProps} from './types';
import {useOutsideControl} from './useOutsideControl';
import {useQuietMusic} from './useQuietMusic';
import {useRetries} from './useRetries';

export type * from './types';

const LANDSCAPE = {enable: true, orientation: 'landscape'} as const;

/** In seconds. */
const LOADS_AHEAD = {inView: 50, outOfView: 5};

type Position = {currentTime: number; bufferedPosition: number};

export function Video({
  ref,
  uri,
  paused,
  muted = false,
  rate = 1,
  progressInterval = 0.25,
  fit = 'contain',
  poster,
  posterFit = 'contain',
  style,
  fullscreen = false,
  isTransformed = false,
  allowsExternalPlayback = false,
  isOutOfView = false,
  ...on
}: VideoProps) {
  const view = useRef<VideoView>(null);
  const isPaused = useRef(paused);
  const [hasPicture, setHasPicture] = useState(false);
  const hasLoaded = useRef(false);
  const hasEnded = useRef(false);
  const player = useVideoPlayer(uri, created => {
    // Otherwise a silent film of the feed ends the music of another application on an iPhone.
    created.audioMixingMode = 'auto';
    created.timeUpdateEventInterval = progressInterval;
    created.allowsExternalPlayback = allowsExternalPlayback;
    // On Android a slower film would otherwise have a lower voice.
    created.preservesPitch = true;
    created.keepScreenOnWhilePlaying = false;
  });

  const loadAgain = async (position: number) => {
    await player.replaceAsync(uri);
    player.currentTime = position;
    if (!isPaused.current) player.play();
  };
  const retries = useRetries(() => loadAgain(player.currentTime).catch(() => {}));

  const progressOf = ({currentTime, bufferedPosition}: Position): PlaybackProgress => ({
    currentTime,
    playableDuration: Math.max(0, bufferedPosition),
    seekableDuration: player.duration,
  });

  useImperativeHandle(ref, () => ({
    seek(seconds) {
      if (player.status === 'error') {
        retries.startOver();
        loadAgain(seconds).catch(() => {});
      } else {
        hasEnded.current = false;
        player.currentTime = seconds;
        on.onSeek?.();
      }
    },
    readState: () => ({
      ...progressOf(player),
      isPlaying: player.playing,
      isBuffering: player.status === 'loading',
    }),
  }));

  useEffect(() => {
    const seconds = isOutOfView ? LOADS_AHEAD.outOfView : LOADS_AHEAD.inView;
    player.bufferOptions = {preferredForwardBufferDuration: seconds, minBufferForPlayback: 2.5};
  }, [isOutOfView, player]);

  useEffect(() => {
    // Android takes a video that has never played for one that plays.
    player.keepScreenOnWhilePlaying = !paused;
  }, [paused, player]);

  useEffect(() => {
    player.muted = muted;
  }, [muted, player]);

  // A video that was stopped for its sound has to be started, too.
  // biome-ignore lint/correctness/useExhaustiveDependencies: see above
  useEffect(() => {
    isPaused.current = paused;
    if (paused) {
      player.pause();
      return;
    }
    // A browser begins an ended video anew; a phone's player would stay at its end.
    if (hasEnded.current) player.currentTime = 0;
    hasEnded.current = false;
    player.play();
  }, [paused, player, muted]);

  useOutsideControl(player, paused, hasEnded, on);
  useQuietMusic(!paused && !muted);

  useEffect(() => {
    // Setting a speed starts an iPhone's player, so a paused one takes it when it plays again.
    if (!paused) player.playbackRate = rate;
  }, [rate, paused, player]);

  const started = useEffectEvent(() => on.onLoadStart?.());
  // biome-ignore lint/correctness/useExhaustiveDependencies: each player loads one address
  useEffect(() => {
    hasLoaded.current = false;
    hasEnded.current = false;
    retries.startOver();
    started();
  }, [player]);

  useEffect(() => {
    if (!fullscreen) return;
    // The application stands upright. An iPhone's player lies on its side only if that may turn.
    lockAsync(OrientationLock.DEFAULT)
      .then(() => view.current?.enterFullscreen())
      .catch(() => {});
    return () => {
      view.current?.exitFullscreen().catch(() => {});
    };
  }, [fullscreen]);

  useEventListener(player, 'sourceLoad', ({duration}) => {
    // An iPhone says so of a video that has failed, too.
    if (player.status === 'error') return;
    hasLoaded.current = true;
    on.onLoad?.({duration});
  });
  // To ask an Android player itself would stop JavaScript each time.
  useEventListener(player, 'timeUpdate', update => on.onProgress?.(progressOf(update)));
  useEventListener(player, 'playToEnd', () => {
    hasEnded.current = true;
    on.onEnd?.();
  });
  useEventListener(player, 'videoTrackChange', ({videoTrack}) => {
    if (videoTrack?.bitrate) on.onBandwidthUpdate?.({bitrate: videoTrack.bitrate});
  });
  useEventListener(player, 'statusChange', ({status, error}) => {
    if (status !== 'error') {
      on.onBuffer?.({isBuffering: status === 'loading'});
    } else if ((hasLoaded.current || !on.onError) && retries.tryAgain()) {
      on.onBuffer?.({isBuffering: true});
    } else {
      on.onError?.({message: error?.message ?? ''});
    }
  });

  return (
    <View style={style}>
      <VideoView
        ref={view}
        player={player}
        surfaceType={isTransformed ? 'textureView' : 'surfaceView'}
        nativeControls={fullscreen}
        contentFit={fit}
        allowsPictureInPicture={false}
        fullscreenOptions={LANDSCAPE}
        onFullscreenExit={() => {
          lockAsync(OrientationLock.PORTRAIT_UP).catch(() => {});
          on.onFullscreenPlayerWillDismiss?.();
        }}
        onFirstFrameRender={() => {
          setHasPicture(true);
          on.onReadyForDisplay?.();
        }}
        style={StyleSheet.absoluteFill}
      />
      {hasPicture ? null : <Poster poster={poster} posterFit={posterFit} />}
    </View>
  );
}
