/*
 * Draws the player from the settings and state it is given and keeps no state itself. Events of
 * the video and presses on the controls go straight to methods of `player`, and their effect comes
 * back as new state. The methods are passed on without a call, so they must keep their own `this`.
 * Later children lie above earlier ones: the tap layer covers the video, and the controls cover
 * the tap layer.
 */
import type {Ref} from 'react';
import {StyleSheet, View} from 'react-native';
import {ProgressBar} from '@/components/elements/ProgressBar';
import {Touchable} from '@/components/elements/Touchable';
import {Video, type VideoHandle} from '@/platform/video';
import {Constants} from '@/theme';
import {Dimens} from '@/utils/scaling';
import {isNullOrEmpty} from '@/utils/validators';
import type {ContextVideo} from '.';
import type {ContextVideoProps, ContextVideoState} from './types';
import {VideoControls} from './VideoControls';

type PlayerViewProps = {
  /** Hears of all that the video and the user do. */
  player: ContextVideo;
  settings: ContextVideoProps;
  state: ContextVideoState;
  /**
   * Holds a handle only while there is an address, since no Video is drawn without one.
   */
  video: Ref<VideoHandle>;
};

/** What the player draws: the video, and its controls over it. */
export function PlayerView({player, settings, state, video}: PlayerViewProps) {
  const {videoUrl, poster, style, videoName, handleBack, useAndroidFullscreenModal} = settings;
  const {fullscreen, showControls, paused, duration, ...shown} = state;
  // With the Android modal this view keeps its portrait size, even while `fullscreen` is set.
  const isLandscape = fullscreen && !useAndroidFullscreenModal;

  // Without togglesControls the tap layer is there only while the controls are hidden, so a tap
  // can bring them up but not send them away. The waiting mark lies over that layer and lets
  // touches through, so the tap still works during loading. The controls get a length of at least
  // 0, whatever the state holds.
  return (
    <View style={isLandscape ? styles.landscape : [styles.portrait, style]}>
      {videoUrl && !isNullOrEmpty(videoUrl) ? (
        <Video
          ref={video}
          uri={videoUrl}
          paused={paused}
          poster={poster}
          fullscreen={fullscreen && Constants.isIOS}
          allowsExternalPlayback
          onLoadStart={player.onLoadVideoStart}
          onLoad={player.onLoadVideoComplete}
          onReadyForDisplay={player.onReadyForDisplay}
          onProgress={player.onVideoProgress}
          onBuffer={player.onBuffer}
          onBandwidthUpdate={player.onBandwidthUpdate}
          onError={player.onVideoError}
          onEnd={player.onVideoEnd}
          onPlayRefused={player.pauseVideo}
          onPlayed={player.onVideoPlayed}
          onFullscreenPlayerWillDismiss={player.onFullscreenPlayerWillDismiss}
          style={styles.video}
        />
      ) : null}
      {(!showControls || settings.togglesControls) && (
        <Touchable
          aria-label={showControls ? 'Ẩn nút điều khiển' : 'Hiện nút điều khiển'}
          activeOpacity={1}
          onPress={player.toggleControls}
          style={StyleSheet.absoluteFill}
        />
      )}
      {!showControls && state.isLoading && (
        <View style={styles.waiting}>
          <ProgressBar color="#FFFFFF" />
        </View>
      )}
      {showControls && (
        <VideoControls
          {...shown}
          paused={paused}
          duration={Math.max(0, duration)}
          title={videoName}
          onPressBack={handleBack && player.handleHardwareBackPress}
          onPressPlay={player.handlePlayPause}
          onPressReload={player.handleReload}
          handleFullscreen={player.handleFullscreen}
          onSlideStart={player.handleSlideStart}
          onSlideComplete={player.handleSlideComplete}
          onSlideCapture={player.onSlideCapture}
          onPressPause={player.handlePlayPause}
          onPressForward={player.handleSkipForward}
          onPressBackward={player.handleSkipBackward}
          showSkipBackward={settings.showSkipBackward}
          showSkipForward={settings.showSkipForward}
        />
      )}
    </View>
  );
}

/**
 * The sizes are read once, when the module loads. Landscape therefore swaps width and height
 * itself, and portrait takes 9/16 of the width: 400 wide is 225 high.
 */
const {width, height} = Dimens;

const styles = StyleSheet.create({
  portrait: {width, height: width * 0.5625, backgroundColor: '#000000'},
  landscape: {width: height, height: width, backgroundColor: '#000000'},
  video: {...StyleSheet.absoluteFill, backgroundColor: '#000000'},
  waiting: {
    ...StyleSheet.absoluteFill,
    pointerEvents: 'none',
    backgroundColor: 'rgba(0, 0, 0, 0.3)',
  },
});
