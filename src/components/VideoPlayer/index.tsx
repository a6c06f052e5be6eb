// Plays one video inside a screen, with controls of its own, and after it an advertisement to users
// for whom the content is locked.
import {memo, type Ref, useImperativeHandle, useState} from 'react';
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import Animated, {useAnimatedStyle, withTiming} from 'react-native-reanimated';
import {Touchable} from '@/components/elements/Touchable';
import {VectorAnimation} from '@/components/elements/VectorAnimation';
import {useAndroidBackHandler} from '@/components/hooks/useAndroidBackHandler';
import type {PlayableParams, WatchClock} from '@/components/video/ContextVideo/WatchClock';
import {Video} from '@/platform/video';
import {Constants} from '@/theme';
import {Animations} from '@/theme/animations';
import {sleep} from '@/utils/timing';
import {Controls} from './Controls';
import {CountProgressAds} from './CountProgressAds';
import {ProgressBar} from './ProgressBar';
import {useFadingControls} from './useFadingControls';
import {useFullscreenTurn} from './useFullscreenTurn';
import {usePlayback} from './usePlayback';

export type PracticeVideoHandle = {
  getPlayableParams(): PlayableParams;
  resetPlayableTimer(): void;
  pauseVideo(): void;
};

export type VideoPlayerProps = {
  ref?: Ref<PracticeVideoHandle>;
  /** Counts the time watched. Without one, the player has its own. */
  clock?: WatchClock;
  /** Address of the main video; only the first one counts. */
  data?: string | null;
  /** Safe-area insets. */
  top?: number;
  bottom?: number;
  /** From the top of the screen to the player. */
  offsetTop?: number;
  /** The id of the screen that shows the player. */
  componentId?: string | null;
  style?: StyleProp<ViewStyle>;
  poster?: string | null;
  onPressFullscreen?: (isFullscreen: boolean) => void;
  /** Nothing more is going to play by itself. */
  onVideoEnd?: () => void;
  /** The main video can't be played. Without a handler it goes on trying to load. */
  onError?: () => void;
  isLocked?: boolean;
  /** What plays after the main video while the content is locked. */
  dataVideoAds?: {url: string} | null;
  /** A square player has no full screen. */
  isSquare?: boolean;
};

/**
 * `type` decides what an end or a failure means: after 'main' an advertisement may follow, after
 * 'ads' nothing does.
 */
type PlayerSource = {uri: string; type: 'main' | 'ads'};

/**
 * usePlayback owns the play state and the watch clock, useFadingControls the visibility of the
 * buttons, and useFullscreenTurn the layout. The same `visibility` goes to the buttons, the seek
 * bar and the touch area, so they change in step.
 */
export const VideoPlayer = memo(function VideoPlayer({
  ref,
  clock,
  data = null,
  top = 0,
  bottom = 0,
  offsetTop = 0,
  componentId = null,
  style,
  poster = null,
  onPressFullscreen,
  onVideoEnd,
  onError,
  isLocked = false,
  dataVideoAds = null,
  isSquare = false,
}: VideoPlayerProps) {
  const [source, setSource] = useState<PlayerSource>({uri: data ?? '', type: 'main'});
  const playback = usePlayback(componentId ?? '', clock);
  const {isPlaying, setPlaying, setPaused, setHasEnded, seek} = playback;
  const controls = useFadingControls();
  const {visibility} = controls;
  const turn = useFullscreenTurn({top, bottom, offsetTop}, visibility);
  const {fullscreen} = turn;

  function setFullscreen(isFullscreen: boolean) {
    onPressFullscreen?.(isFullscreen);
    fullscreen.value = withTiming(isFullscreen ? 1 : 0);
  }
  useAndroidBackHandler(() => {
    // Any value but 0 counts as full screen, so a press partway through the turn already sends the
    // player back.
    if (fullscreen.value === 0) return false;
    setFullscreen(false);
    return true;
  }, componentId ?? '');

  useImperativeHandle(ref, () => ({
    getPlayableParams: playback.readWatchTime,
    resetPlayableTimer: playback.resetWatchTime,
    // Goes through setPlaying, which also records that nothing should play; releasing the seek bar
    // afterwards then doesn't resume the video.
    pauseVideo: () => setPlaying(false),
  }));

  function togglePlaying() {
    setPlaying(!isPlaying);
    controls.hideLater();
  }

  function replay() {
    controls.hide();
    seek(0);
    setPlaying(true);
    setHasEnded(false);
  }

  // Turns false as soon as the source is 'ads', so the end of the advertisement takes the final
  // branch of handleEnd instead of starting it again.
  const playsAdvertisement = isLocked && source.type === 'main' && dataVideoAds !== null;

  async function handleEnd() {
    // setPaused leaves `isPlaying` as it is, so the buttons don't flip to a paused state while the
    // sources change.
    setPaused(true);
    if (playsAdvertisement) {
      setSource({uri: dataVideoAds.url, type: 'ads'});
      // `seek` reaches the player through a ref, not through the render; the wait gives the new
      // address time to arrive there, so that the jump to 0 meets the advertisement.
      await sleep(100);
      seek(0);
      setPaused(false);
      return;
    }
    setHasEnded(true);
    if (Constants.isAndroid) seek(0);
    // Stops a hide that is still due. While the content is locked, nothing else here would stop
    // it; the buttons then stay hidden or shown as they were.
    controls.keepAsTheyAre();
    if (!isLocked) controls.show();
    else if (fullscreen.value !== 0) setFullscreen(false);
    onVideoEnd?.();
  }

  function handleError() {
    // A failed advertisement counts as one that has ended: `playsAdvertisement` is false by now,
    // so onVideoEnd is called and onError isn't.
    if (source.type === 'ads') return handleEnd();
    if (fullscreen.value !== 0) setFullscreen(false);
    onError?.();
  }

  // While the buttons are fully hidden, the touch area is raised and a tap brings them up. From
  // the first step of the fade, at 0.01 say, it drops to 0 and leaves taps to the buttons.
  const touchArea = useAnimatedStyle(() => ({zIndex: visibility.value === 0 ? 1 : 0}));

  return (
    <Animated.View style={[styles.player, isSquare ? styles.square : turn.player]}>
      <View style={styles.picture}>
        <Animated.View style={[StyleSheet.absoluteFill, touchArea]}>
          <Touchable
            aria-label="Hiện nút điều khiển"
            activeOpacity={1}
            onPress={controls.showForAWhile}
            style={[StyleSheet.absoluteFill, style]}
          >
            {source.uri ? (
              <Video
                {...playback.videoProps}
                uri={source.uri}
                poster={poster}
                posterFit="cover"
                isTransformed
                onEnd={handleEnd}
                onError={onError && handleError}
                onPlayRefused={() => {
                  // A browser may refuse to start a video by itself. The state then has to follow,
                  // and the buttons come up without a timer, so that the way to start it stays in
                  // view.
                  setPlaying(false);
                  controls.show();
                }}
                style={StyleSheet.absoluteFill}
              />
            ) : null}
            {playback.isWaiting || !data ? (
              <View role="status" aria-label="Đang tải" style={styles.loading}>
                <VectorAnimation source={Animations.LOADING_CIRCLE} style={styles.circle} />
              </View>
            ) : null}
          </Touchable>
        </Animated.View>
        <Controls
          visibility={visibility}
          footerStyle={turn.footer}
          isPlaying={isPlaying}
          hasEnded={playback.hasEnded}
          onFocus={controls.showForAWhile}
          onPressPlay={togglePlaying}
          onPressReplay={replay}
          onPressFullscreen={isSquare ? undefined : () => setFullscreen(fullscreen.value === 0)}
          onSeek={seconds => {
            seek(seconds);
            controls.hideLater();
          }}
        />
        {playsAdvertisement ? <CountProgressAds fullscreen={fullscreen} /> : null}
      </View>
      <Animated.View style={[styles.seekBar, turn.seekBar]}>
        <ProgressBar
          thumbScale={visibility}
          onStart={() => {
            // show() also cancels a hide that is due, so the buttons don't fade in the middle of a
            // drag.
            controls.show();
            if (isPlaying) setPaused(true);
          }}
          onSeek={seek}
          onEnd={() => {
            controls.hide();
            // handleEnd leaves `isPlaying` alone, so a drag after the end plays on from the new
            // place; a video that the user had paused stays paused.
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
