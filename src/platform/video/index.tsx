import {useEventListener} from 'expo';
import {useVideoPlayer, VideoView} from 'expo-video';
import {useEffect, useEffectEvent, useImperativeHandle, useRef, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {Poster} from './Poster';
import type {VideoProps} from './types';
import {useRetries} from './useRetries';

export type * from './types';

const LANDSCAPE = {enable: true, orientation: 'landscape'} as const;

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
  ...on
}: VideoProps) {
  const view = useRef<VideoView>(null);
  const isPaused = useRef(paused);
  const [hasPicture, setHasPicture] = useState(false);
  const hasLoaded = useRef(false);
  const hasEnded = useRef(false);
  const player = useVideoPlayer(uri, created => {
    created.timeUpdateEventInterval = progressInterval;
    created.allowsExternalPlayback = allowsExternalPlayback;
    // On Android a slower film would otherwise have a lower voice.
    created.preservesPitch = true;
    created.bufferOptions = {preferredForwardBufferDuration: 50, minBufferForPlayback: 2.5};
  });

  const loadAgain = async (position: number) => {
    await player.replaceAsync(uri);
    player.currentTime = position;
    if (!isPaused.current) player.play();
  };
  const retries = useRetries(() => loadAgain(player.currentTime).catch(() => {}));

  const readProgress = () => ({
    currentTime: player.currentTime,
    playableDuration: Math.max(0, player.bufferedPosition),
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
      ...readProgress(),
      isPlaying: player.playing,
      isBuffering: player.status === 'loading',
    }),
  }));

  useEffect(() => {
    isPaused.current = paused;
    if (paused) return player.pause();
    // A browser begins an ended video anew; a phone's player would stay at its end.
    if (hasEnded.current) player.currentTime = 0;
    hasEnded.current = false;
    player.play();
  }, [paused, player]);

  useEffect(() => {
    player.muted = muted;
  }, [muted, player]);

  useEffect(() => {
    // Setting a speed starts an iPhone's player, so a paused one takes it when it plays again.
    if (!paused) player.playbackRate = rate;
  }, [rate, paused, player]);

  const started = useEffectEvent(() => on.onLoadStart?.());
  // biome-ignore lint/correctness/useExhaustiveDependencies: each player loads one address
  useEffect(() => {
    hasLoaded.current = false;
    hasEnded.current = false;
    started();
  }, [player]);

  useEffect(() => {
    if (fullscreen) view.current?.enterFullscreen().catch(() => {});
  }, [fullscreen]);

  useEventListener(player, 'sourceLoad', ({duration}) => {
    hasLoaded.current = true;
    on.onLoad?.({duration});
  });
  useEventListener(player, 'timeUpdate', () => on.onProgress?.(readProgress()));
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
        onFullscreenExit={on.onFullscreenPlayerWillDismiss}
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
