// A video in landscape over the whole screen. It goes on where the player that opened it stopped,
// and hands its position and state back when it closes.
import {useEffect, useEffectEvent, useRef, useState} from 'react';
import {AppState, StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {Touchable} from '@/components/elements/Touchable';
import {usePressDebounce} from '@/components/hooks/usePressDebounce';
import {useTimer} from '@/components/hooks/useTimer';
import type {HandedOverState} from '@/components/video/ContextVideo';
import {VideoControls} from '@/components/video/ContextVideo/VideoControls';
import {Navigation} from '@/navigation/Navigation';
import type {ScreenProps} from '@/navigation/params';
import {popScreen} from '@/navigation/popScreen';
import type {Screens} from '@/navigation/Screens';
import {showAlert} from '@/platform/alert';
import {Video, type VideoHandle} from '@/platform/video';
import {Dimens} from '@/utils/scaling';

/**
 * In milliseconds, while SKIP below is in seconds, like the positions of the video.
 */
const CONTROLS_SHOWN_FOR = 3000;
const SKIP = 20;

/**
 * Starts paused and loading. The first load seeks to startsAt and begins to play; from then on the
 * player's events and the controls change one state object, which goes back to the opener when the
 * screen unmounts.
 */
export function ModalVideoContextLandScape({
  componentId,
  videoUrl,
  currentTime: startsAt = 0,
  callbackToggleFullscreen,
  clock,
  disableToggleFullscreen = false,
}: ScreenProps<typeof Screens.ModalVideoContextLandscape>) {
  const {left, right} = useSafeAreaInsets();
  const video = useRef<VideoHandle>(null);
  const hideTimer = useTimer();
  // Has the shape that the opener's player works with, so it can be handed back whole.
  const [state, setState] = useState<HandedOverState>({
    paused: true,
    showControls: true,
    couldReload: false,
    isLoading: true,
    currentTime: startsAt,
    duration: 0,
  });
  const {paused, showControls, currentTime, duration, isLoading} = state;
  // Merges into the latest state, so several changes in one event add up: a reload first sets the
  // position through seek and then the flags, and loses neither.
  const change = (changes: Partial<HandedOverState>) => setState(old => ({...old, ...changes}));

  useEffect(() => {
    Navigation.mergeOptions(componentId, {
      layout: {orientation: ['landscape']},
      statusBar: {visible: false, drawBehind: true, translucent: true},
    });
  }, [componentId]);

  const plays = !paused && !isLoading;
  // The opener's clock runs only while the video really plays. The cleanup stops it at a pause and
  // also when the screen closes in the middle of playing.
  useEffect(() => {
    if (!plays) return;
    clock?.setPaused(false);
    return () => clock?.setPaused(true);
  }, [clock, plays]);

  function hideControlsLater() {
    hideTimer.start(() => change({showControls: false}), CONTROLS_SHOWN_FOR);
  }
  // The timer must stop first, or it would hide the controls of a paused video.
  function pause() {
    hideTimer.stop();
    change({paused: true, showControls: true});
  }
  // Sliding calls this too: on a playing video the start of a slide pauses it and the end lets it
  // go on.
  function togglePlaying() {
    if (!paused) return pause();
    change({paused: false});
    // While the video loads, the controls stay, since no timer is started.
    if (!isLoading) hideControlsLater();
  }
  const toggleControls = usePressDebounce(() => {
    // Drops the running countdown, so controls that have just been called up get their full three
    // seconds.
    hideTimer.stop();
    change({showControls: !showControls});
    if (!paused) hideControlsLater();
  });
  // Sets the position in the state at once, without waiting for the next progress event, so a
  // second skip counts on from the new place. Going back from second 12 gives max(0, 12 - 20),
  // which is 0.
  function seek(seconds: number) {
    video.current?.seek(seconds);
    change({currentTime: seconds});
  }
  // Only pops the screen. The position is handed back by the cleanup below, so leaving in another
  // way returns it too.
  const close = () => {
    popScreen(componentId);
  };

  // An effect event reads the latest state, though the listener that calls it is added only once.
  const leaveForeground = useEffectEvent(() => {
    if (!paused) pause();
  });
  // Runs at unmount with the last rendered position and state; a plain closure in the effect would
  // hand back those of the first render.
  const handBack = useEffectEvent(() => callbackToggleFullscreen?.(currentTime, state));
  // The empty list matters: with dependencies the cleanup would run, and hand the state back,
  // while the video is still open.
  useEffect(() => {
    const appStates = AppState.addEventListener('change', appState => {
      if (appState !== 'active') leaveForeground();
    });
    return () => {
      appStates.remove();
      handBack();
    };
  }, []);

  return (
    <View style={styles.screen}>
      <Video
        ref={video}
        uri={videoUrl}
        paused={paused}
        onLoad={loaded => {
          // After a broken line it loads once more, and goes on where it was.
          if (duration > 0) return;
          // Only the first load gets here, as duration is 0 until then.
          video.current?.seek(startsAt);
          change({duration: loaded.duration, isLoading: false, paused: false});
        }}
        onProgress={progress => change({currentTime: progress.currentTime})}
        onError={() => {
          change({couldReload: true, isLoading: false, paused: true});
          showAlert({
            title: 'Thông báo',
            message: 'Video đang xảy ra sự cố. Vui lòng thử lại sau ít phút!',
          });
        }}
        onEnd={() => change({paused: true, couldReload: true, showControls: true})}
        onPlayRefused={pause}
        style={StyleSheet.absoluteFill}
      />
      <Touchable
        aria-label={showControls ? 'Ẩn nút điều khiển' : 'Hiện nút điều khiển'}
        activeOpacity={1}
        onPress={() => toggleControls()}
        style={StyleSheet.absoluteFill}
      />
      {showControls ? (
        <View style={[styles.controls, {left, right}]}>
          <VideoControls
            {...state}
            onPressBack={close}
            onPressPlay={togglePlaying}
            onPressReload={from => {
              // Moves to the wanted position before playing goes on; the change after it also
              // takes the offer to reload away.
              seek(from);
              change({couldReload: false, isLoading: false, paused: false});
            }}
            fullscreen
            handleFullscreen={disableToggleFullscreen ? () => {} : close}
            onSlideStart={togglePlaying}
            onSlideComplete={togglePlaying}
            onSlideCapture={seek}
            onPressPause={togglePlaying}
            onPressBackward={() => seek(Math.max(0, currentTime - SKIP))}
            onPressForward={() => {
              // Past the known duration a press does nothing.
              if (currentTime <= duration) seek(currentTime + SKIP);
            }}
            showSkipBackward
            showSkipForward
          />
        </View>
      ) : null}
    </View>
  );
}

/**
 * Width and height are swapped because the screen is held in landscape: with Dimens of 390 by 844
 * it is 844 wide and 390 high. The controls' layer takes no touches itself, so a press between the
 * buttons reaches the area below that shows and hides them.
 */
const styles = StyleSheet.create({
  screen: {width: Dimens.height, height: Dimens.width, backgroundColor: '#000000'},
  controls: {position: 'absolute', top: 0, bottom: 0, pointerEvents: 'box-none'},
});
