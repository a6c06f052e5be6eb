// The browser's own video element. The device library's browser half reports neither the length of
// a video nor what of it is loaded, and leaves refused playback as an uncaught error.
import {
  type CSSProperties,
  useEffect,
  useEffectEvent,
  useImperativeHandle,
  useRef,
  useState,
} from 'react';
import {View} from 'react-native';
import {Poster} from './Poster';
import type {PlaybackProgress, VideoProps} from './types';
import {useQuietMusic} from './useQuietMusic';
import {useRetries} from './useRetries';

export type * from './types';

/** Known to some browsers only; megabits per second. */
type Connection = EventTarget & {downlink: number};
const connection = (navigator as {connection?: Connection}).connection;

function progressOf(video: HTMLVideoElement): PlaybackProgress {
  const {buffered, currentTime, duration, seekable} = video;
  const parts = Array.from({length: buffered.length}, (_, part) => part);
  const current = parts.find(
    part => buffered.start(part) <= currentTime && currentTime <= buffered.end(part),
  );
  const seekableEnd = seekable.length ? seekable.end(seekable.length - 1) : 0;
  return {
    currentTime,
    playableDuration: current === undefined ? 0 : buffered.end(current),
    seekableDuration: Number.isFinite(duration) ? duration : seekableEnd,
  };
}

export function Video({
  ref,
  uri,
  paused,
  muted = false,
  rate,
  fit = 'contain',
  poster,
  posterFit = 'contain',
  style,
  ...on
}: VideoProps) {
  const element = useRef<HTMLVideoElement>(null);
  const isPaused = useRef(paused);
  const [hasPicture, setHasPicture] = useState(false);

  const play = () =>
    element.current?.play().catch(({name}: DOMException) => {
      if (name === 'NotAllowedError') on.onPlayRefused?.();
    });

  const loadAgain = (position: number) => {
    const video = element.current;
    if (!video) return;
    video.load();
    video.currentTime = position;
    if (!isPaused.current) play();
  };
  const retries = useRetries(() => loadAgain(element.current?.currentTime ?? 0));

  useImperativeHandle(ref, () => ({
    seek(seconds) {
      const video = element.current;
      if (!video) return;
      if (video.error) {
        retries.startOver();
        loadAgain(seconds);
      } else video.currentTime = seconds;
    },
    readState() {
      const video = element.current as HTMLVideoElement;
      return {
        ...progressOf(video),
        isPlaying: !video.paused,
        isBuffering: video.readyState < HTMLMediaElement.HAVE_FUTURE_DATA,
      };
    },
  }));

  // Not an attribute: an element loads as soon as it has one, and its first events would be lost
  // while the screen around it is still being built.
  useEffect(() => {
    const video = element.current;
    if (!video) return;
    video.src = uri;
    return () => {
      video.removeAttribute('src');
      video.load();
    };
  }, [uri]);

  // A new address has to be started, too, and a video that was refused for its sound.
  // biome-ignore lint/correctness/useExhaustiveDependencies: see above
  useEffect(() => {
    isPaused.current = paused;
    if (paused) element.current?.pause();
    else play();
  }, [paused, uri, muted]);

  useQuietMusic(!paused && !muted);

  useEffect(() => {
    const video = element.current;
    if (!video || rate === undefined) return;
    // A video that is loaded anew falls back to its default speed.
    video.defaultPlaybackRate = rate;
    video.playbackRate = rate;
  }, [rate]);

  const reportBandwidth = useEffectEvent(() =>
    on.onBandwidthUpdate?.({bitrate: (connection?.downlink ?? 0) * 1e6}),
  );
  useEffect(() => {
    const report = () => reportBandwidth();
    connection?.addEventListener('change', report);
    return () => connection?.removeEventListener('change', report);
  }, []);

  function handleError({error}: HTMLVideoElement) {
    const isBrokenOff = error?.code === MediaError.MEDIA_ERR_NETWORK;
    if ((isBrokenOff || !on.onError) && retries.tryAgain()) on.onBuffer?.({isBuffering: true});
    else on.onError?.({message: error?.message || 'The video can not be played'});
  }
  const reportProgress = (video: HTMLVideoElement) => on.onProgress?.(progressOf(video));

  return (
    <View style={style}>
      <video
        ref={element}
        preload="auto"
        playsInline
        disablePictureInPicture
        muted={muted}
        style={{...fill, objectFit: fit}}
        onLoadStart={() => on.onLoadStart?.()}
        onLoadedMetadata={event => on.onLoad?.({duration: event.currentTarget.duration})}
        onLoadedData={() => {
          setHasPicture(true);
          on.onReadyForDisplay?.();
        }}
        onTimeUpdate={event => reportProgress(event.currentTarget)}
        onProgress={event => reportProgress(event.currentTarget)}
        onWaiting={() => on.onBuffer?.({isBuffering: true})}
        onCanPlay={() => on.onBuffer?.({isBuffering: false})}
        onPlaying={() => on.onBuffer?.({isBuffering: false})}
        onSeeked={() => on.onSeek?.()}
        onEnded={() => on.onEnd?.()}
        onError={event => handleError(event.currentTarget)}
      />
      {hasPicture ? null : <Poster poster={poster} posterFit={posterFit} />}
    </View>
  );
}

const fill: CSSProperties = {width: '100%', height: '100%'};
