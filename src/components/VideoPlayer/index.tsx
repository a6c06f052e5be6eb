// Plays one video inside a screen, with controls of its own, and after it an advertisement to users
// for whom the content is locked.
import {memo, type Ref, useCallback, useEffect, useImperativeHandle, useRef, useState} from 'react';
import {AppState, type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import Animated, {useAnimatedStyle, useSharedValue, withTiming} from 'react-native-reanimated';
import {Touchable} from '@/components/elements/Touchable';
import {VectorAnimation} from '@/components/elements/VectorAnimation';
import {useAndroidBackHandler} from '@/components/hooks/useAndroidBackHandler';
import {type PlayableParams, WatchClock} from '@/components/video/ContextVideo/WatchClock';
import {useComponentDidAppear, useComponentDidDisappear} from '@/navigation/hooks';
import {Video, type VideoHandle} from '@/platform/video';
import {Constants} from '@/theme';
import {Animations} from '@/theme/animations';
import {sleep} from '@/utils/timing';
import {Controls} from './Controls';
import {CountProgressAds} from './CountProgressAds';
import {ProgressBar} from './ProgressBar';
import {duration, progress} from './playback';
import {useFullscreenTurn} from './useFullscreenTurn';

export type PracticeVideoHandle = {
  getPlayableParams(): PlayableParams;
  resetPlayableTimer(): void;
  pauseVideo(): void;
};

export type VideoPlayerProps = {
  ref?: Ref<PracticeVideoHandle>;
  /** Address of the main video; only the first one counts. */
  data?: string | null;
  /** Safe-area insets. */
  top?: number;
  bottom?: number;
  /** From the top of the screen to the player. */
  offsetTop?: number;
  /** Of the screen that shows the player. */
  componentId?: string | null;
  style?: StyleProp<ViewStyle>;
  poster?: string | null;
  onPressFullscreen?: (isFullscreen: boolean) => void;
  /** Nothing more is going to play by itself. */
  onVideoEnd?: () => void;
  isLocked?: boolean;
  /** What plays after the main video while the content is locked. */
  dataVideoAds?: {url: string} | null;
  /** A square player has no full screen. */
  isSquare?: boolean;
};

type PlayerSource = {uri: string; type: 'main' | 'ads'};

const CONTROLS_SHOWN_FOR = 4000;
const nothing = () => {};

export const VideoPlayer = memo(function VideoPlayer({
  ref,
  data = null,
  top = 0,
  bottom = 0,
  offsetTop = 0,
  componentId = null,
  style,
  poster = null,
  onPressFullscreen = nothing,
  onVideoEnd = nothing,
  isLocked = false,
  dataVideoAds = null,
  isSquare = false,
}: VideoPlayerProps) {
  const [source, setSource] = useState<PlayerSource>({uri: data ?? '', type: 'main'});
  const [paused, setPaused] = useState(false);
  /** What the user wants; a drag pauses the video without changing it. */
  const [isPlaying, setIsPlaying] = useState(true);
  const [isLoading, setIsLoading] = useState(false);
  const [hasNoData, setHasNoData] = useState(false);
  const [hasEnded, setHasEnded] = useState(false);

  const video = useRef<VideoHandle>(null);
  const length = useRef(0);
  const [clock] = useState(() => new WatchClock());
  const hideTimer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const controls = useSharedValue(0);
  const turn = useFullscreenTurn({top, bottom, offsetTop}, controls);
  const {fullscreen} = turn;

  const seek = (seconds: number) => video.current?.seek(seconds);

  function fadeControls(visibility: 0 | 1) {
    clearTimeout(hideTimer.current);
    controls.value = withTiming(visibility);
  }
  function hideControlsLater() {
    clearTimeout(hideTimer.current);
    hideTimer.current = setTimeout(() => fadeControls(0), CONTROLS_SHOWN_FOR);
  }
  function showControls() {
    fadeControls(1);
    hideControlsLater();
  }

  function setFullscreen(isFullscreen: boolean) {
    onPressFullscreen(isFullscreen);
    fullscreen.value = withTiming(isFullscreen ? 1 : 0);
  }

  const stop = useCallback(() => {
    setIsPlaying(false);
    setPaused(true);
  }, []);
  const leave = useCallback(() => {
    stop();
    progress.set(null);
  }, [stop]);

  useComponentDidDisappear(leave, componentId ?? '');
  // The player of a screen that lay over this one has left its own length behind.
  useComponentDidAppear(
    useCallback(() => duration.set(length.current), []),
    componentId ?? '',
  );
  useEffect(() => {
    const states = AppState.addEventListener('change', state => {
      if (state !== 'active') stop();
    });
    return () => {
      states.remove();
      clearTimeout(hideTimer.current);
      progress.set(null);
    };
  }, [stop]);
  useAndroidBackHandler(() => {
    if (fullscreen.value === 0) return false;
    setFullscreen(false);
    return true;
  }, componentId ?? '');

  useEffect(() => clock.setPaused(paused), [clock, paused]);
  useImperativeHandle(ref, () => ({
    getPlayableParams: () =>
      clock.read({
        duration: length.current,
        currentTime: progress.get()?.currentTime ?? 0,
      }),
    resetPlayableTimer: () => clock.reset(),
    pauseVideo: stop,
  }));

  function togglePlaying() {
    setIsPlaying(!isPlaying);
    setPaused(isPlaying);
    hideControlsLater();
  }

  function replay() {
    fadeControls(0);
    seek(0);
    setPaused(false);
    setIsPlaying(true);
    setHasEnded(false);
  }

  const playsAdvertisement = isLocked && source.type === 'main' && dataVideoAds !== null;

  async function handleEnd() {
    setPaused(true);
    if (playsAdvertisement) {
      setSource({uri: dataVideoAds.url, type: 'ads'});
      await sleep(100);
      seek(0);
      setPaused(false);
      return;
    }
    setHasEnded(true);
    if (Constants.isAndroid) seek(0);
    clearTimeout(hideTimer.current);
    if (!isLocked) fadeControls(1);
    else if (fullscreen.value !== 0) setFullscreen(false);
    onVideoEnd();
  }

  const touchArea = useAnimatedStyle(() => ({zIndex: controls.value === 0 ? 1 : 0}));

  return (
    <Animated.View style={[styles.player, isSquare ? styles.square : turn.player]}>
      <View style={styles.picture}>
        <Animated.View style={[StyleSheet.absoluteFill, touchArea]}>
          <Touchable
            aria-label="Hiện nút điều khiển"
            activeOpacity={1}
            onPress={showControls}
            style={[StyleSheet.absoluteFill, style]}
          >
            {source.uri ? (
              <Video
                ref={video}
                uri={source.uri}
                paused={paused}
                poster={poster}
                posterFit="cover"
                onLoadStart={() => setIsLoading(true)}
                onLoad={loaded => {
                  setIsLoading(false);
                  length.current = loaded.duration;
                  duration.set(loaded.duration);
                  clock.start();
                  clock.setPaused(paused);
                }}
                onBuffer={({isBuffering}) => setIsLoading(isBuffering)}
                onProgress={report => {
                  progress.set(report);
                  setHasNoData(report.playableDuration === 0);
                  if (report.playableDuration > 0) setIsLoading(false);
                }}
                onSeek={() => setHasNoData(false)}
                onEnd={handleEnd}
                onPlayRefused={() => {
                  stop();
                  fadeControls(1);
                }}
                style={StyleSheet.absoluteFill}
              />
            ) : null}
            {isLoading || (hasNoData && !hasEnded) || !data ? (
              <View style={styles.loading}>
                <VectorAnimation source={Animations.LOADING_CIRCLE} style={styles.circle} />
              </View>
            ) : null}
          </Touchable>
        </Animated.View>
        <Controls
          visibility={controls}
          footerStyle={turn.footer}
          isPlaying={isPlaying}
          hasEnded={hasEnded}
          onFocus={showControls}
          onPressPlay={togglePlaying}
          onPressReplay={replay}
          onPressFullscreen={isSquare ? undefined : () => setFullscreen(fullscreen.value === 0)}
          onSeek={seconds => {
            seek(seconds);
            hideControlsLater();
          }}
        />
        {playsAdvertisement ? <CountProgressAds fullscreen={fullscreen} /> : null}
      </View>
      <Animated.View style={[styles.seekBar, turn.seekBar]}>
        <ProgressBar
          thumbScale={controls}
          onStart={() => {
            fadeControls(1);
            if (isPlaying) setPaused(true);
          }}
          onSeek={seek}
          onEnd={() => {
            fadeControls(0);
            if (isPlaying) setPaused(false);
            setHasEnded(false);
          }}
        />
      </Animated.View>
    </Animated.View>
  );
});

const styles = StyleSheet.create({
  player: {backgroundColor: '#000000', zIndex: 10000},
  square: {width: '100%', aspectRatio: 1},
  picture: {flex: 1},
  loading: {...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center'},
  circle: {width: 100, height: 100},
  seekBar: {position: 'absolute', zIndex: 2},
});
