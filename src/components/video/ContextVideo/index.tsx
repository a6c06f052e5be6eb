// The video player of courses, exercises and posts. Owners reach its operations and its state
// through a ref.
import {Component, createRef} from 'react';
import {AppState, type AppStateStatus, Keyboard, StyleSheet, View} from 'react-native';
import {Touchable} from '@/components/elements/Touchable';
import {EVENT} from '@/config/constants/events';
import {NavigationContext, type NavigationContextValue} from '@/navigation/NavigationContext';
import {pushSingleScreen} from '@/navigation/pushes';
import {Screens} from '@/navigation/Screens';
import {showAlert} from '@/platform/alert';
import {host} from '@/platform/navigation';
import {type Orientation, orientation} from '@/platform/orientation';
import {type PlaybackProgress, Video, type VideoError, type VideoHandle} from '@/platform/video';
import {Storage} from '@/session/Storage';
import {Services} from '@/session/services';
import {Constants} from '@/theme';
import {Dimens} from '@/utils/scaling';
import {isNullOrEmpty} from '@/utils/validators';
import type {
  ContextVideoLogger,
  ContextVideoProps,
  ContextVideoState,
  HandedOverState,
} from './types';
import {VideoControls} from './VideoControls';
import {WatchClock} from './WatchClock';

export type {ContextVideoLogger, ContextVideoProps, HandedOverState} from './types';

const CONTROLS_SHOWN_FOR = 3000;
const SKIP = 15;

export class ContextVideo extends Component<ContextVideoProps, ContextVideoState> {
  static contextType = NavigationContext;

  state: ContextVideoState = {
    paused: true,
    fullscreen: false,
    showControls: true,
    couldReload: false,
    isLoading: true,
    currentTime: this.props.currentPlaybackTime ?? 0,
    duration: 0,
  };

  private video = createRef<VideoHandle>();
  private clock = new WatchClock();
  private isPlaced = false;
  private hasResumed = false;
  private hideTimer?: ReturnType<typeof setTimeout>;
  private stopListening: (() => void)[] = [];

  handleHardwareBackPress = () => {
    if (this.state.fullscreen) {
      this.handleFullscreen();
    } else {
      Keyboard.dismiss();
      this.props.handleBack?.();
    }
    return true;
  };

  handleOrientation = (turnedTo: Orientation) =>
    this.setState({fullscreen: turnedTo === 'LANDSCAPE-LEFT' || turnedTo === 'LANDSCAPE-RIGHT'});

  getPlayableParams = () => this.clock.read(this.state);

  resetPlayableTimer = () => this.clock.reset();

  /** For an owner that could not get an address to play. */
  enableReload = () => this.setState({couldReload: true, paused: true, isLoading: false});

  pauseVideo = () => {
    clearTimeout(this.hideTimer);
    this.setState({paused: true, showControls: true});
  };

  playVideo = () => {
    this.setState({paused: false});
    if (!this.state.isLoading) this.hideControlsLater();
  };

  /** The full-screen screen closes: go on where and how it stopped. */
  toggleFullscreenCallback = (position: number, state: HandedOverState) => {
    this.video.current?.seek(position);
    this.setState(state);
  };

  handleAppStateChange = (appState: AppStateStatus) => {
    if (appState !== 'active' && !this.state.paused) this.pauseVideo();
  };

  handleExerciseChange = () => {
    if (!this.state.paused) this.pauseVideo();
  };

  private handleScreenDisappear = ({componentId}: {componentId: string}) => {
    const own = this.context as NavigationContextValue;
    if (componentId === own.componentId && !this.state.paused) this.pauseVideo();
  };

  toggleControls = () => {
    clearTimeout(this.hideTimer);
    this.setState(({showControls}) => ({showControls: !showControls}));
    if (!this.state.paused) this.hideControlsLater();
  };

  onLoadVideoComplete = (loaded: {duration: number}) => {
    this.setState({duration: loaded.duration}, () => this.log('MediaLoaded', loaded));
    this.hideControlsLater();
  };

  onReadyForDisplay = () => {
    const {currentPlaybackTime, timeVideo} = this.props;
    const resumeAt = currentPlaybackTime || timeVideo?.current;
    if (!this.hasResumed && resumeAt !== undefined) {
      this.hasResumed = true;
      this.video.current?.seek(resumeAt);
    }
    this.clock.start();
    this.setState({isLoading: false});
  };

  onLoadVideoStart = () => {
    this.log('MediaStartsLoading');
    if (this.props.playVideoAfterOpen) this.playVideo();
  };

  onVideoProgress = ({currentTime}: PlaybackProgress) => {
    if (this.props.timeVideo?.current) this.props.getTimeVideo?.(currentTime);
    this.setState({currentTime});
  };

  onVideoError = (error: VideoError) => {
    this.props.playVideoError?.(error.message);
    this.enableReload();
    if (this.props.shouldAlertVideoError ?? true) {
      showAlert({
        title: 'Thông báo',
        message: 'Video đang xảy ra sự cố. Vui lòng thử lại sau ít phút!',
      });
    }
    this.log('PlayerError', error);
  };

  onVideoEnd = () => {
    this.setState({paused: true, couldReload: true, showControls: true}, this.props.onEnd);
    this.log('MediaEnded');
  };

  onBuffer = ({isBuffering}: {isBuffering: boolean}) => this.setState({isLoading: isBuffering});

  onBandwidthUpdate = (bandwidth: {bitrate: number}) => this.log('BandwidthUpdate', bandwidth);

  handlePlayPause = () => (this.state.paused ? this.playVideo() : this.pauseVideo());

  /** While the thumb was held, the video may have come to its end. */
  handleSlideComplete = () => {
    if (!this.state.couldReload) this.handlePlayPause();
  };

  onSlideCapture = (seconds: number) => {
    if (seconds !== 0) this.seek(seconds);
  };

  handleSkipBackward = () => this.seek(Math.max(0, this.state.currentTime - SKIP));

  handleSkipForward = () => {
    const {currentTime, duration} = this.state;
    if (currentTime + SKIP < duration) this.seek(currentTime + SKIP);
  };

  onFullscreenPlayerWillDismiss = () =>
    this.setState({fullscreen: false, isLoading: false, paused: true});

  handleFullscreen = () => {
    if (!this.isPlaced) return;
    Keyboard.dismiss();
    if (Constants.isIOS) {
      this.setState({fullscreen: true});
    } else if (this.props.useAndroidFullscreenModal) {
      this.openFullscreenScreen();
    } else if (this.state.fullscreen) {
      orientation.lockToPortrait();
    } else {
      orientation.lockToLandscapeLeft();
    }
  };

  handleReload = () => {
    this.seek(0);
    this.setState({couldReload: false, isLoading: false, paused: false});
  };

  private seek(seconds: number) {
    this.video.current?.seek(seconds);
    this.setState({currentTime: seconds});
  }

  private hideControlsLater() {
    this.hideTimer = setTimeout(() => this.setState({showControls: false}), CONTROLS_SHOWN_FOR);
  }

  private openFullscreenScreen() {
    const {videoUrl = '', fullscreenStackId = Storage.currentScreenStackId} = this.props;
    this.pauseVideo();
    const props = {
      videoUrl,
      currentTime: this.state.currentTime,
      callbackToggleFullscreen: this.toggleFullscreenCallback,
    };
    pushSingleScreen(fullscreenStackId, Screens.ModalVideoContextLandscape, '', props, false);
  }

  private log(event: Parameters<ContextVideoLogger>[1], payload: object = {}) {
    const {logger, videoUrl = ''} = this.props;
    const {duration, currentTime} = this.state;
    logger?.(videoUrl, event, payload, duration, currentTime, this.video.current?.readState());
  }

  componentDidMount() {
    this.isPlaced = true;
    const {useAndroidBackHandler, useAndroidFullscreenModal} = this.props;
    const appStates = AppState.addEventListener('change', this.handleAppStateChange);
    Services.EventEmitter.on(EVENT.courseExerciseChange, this.handleExerciseChange);
    this.stopListening = [
      host.onScreenDisappeared(this.handleScreenDisappear),
      () => appStates.remove(),
      () => Services.EventEmitter.off(EVENT.courseExerciseChange, this.handleExerciseChange),
    ];
    if (Constants.isAndroid && useAndroidBackHandler) {
      // The player may be placed while another screen is in front.
      const {componentId} = this.context as NavigationContextValue;
      this.stopListening.push(
        host.onBackPressed(this.handleHardwareBackPress, componentId || undefined),
      );
    }
    if (!useAndroidFullscreenModal) {
      this.stopListening.push(orientation.onTurned(this.handleOrientation));
    }
  }

  componentWillUnmount() {
    this.isPlaced = false;
    clearTimeout(this.hideTimer);
    for (const stop of this.stopListening) stop();
    // The screens that follow are made for an upright phone.
    if (this.state.fullscreen && Constants.isAndroid) orientation.lockToPortrait();
  }

  componentDidUpdate(_: ContextVideoProps, previous: ContextVideoState) {
    if (previous.paused !== this.state.paused) this.clock.setPaused(this.state.paused);
  }

  render() {
    const {videoUrl, poster, style, videoName, handleBack, useAndroidFullscreenModal} = this.props;
    const {fullscreen, showControls, paused, duration, ...shown} = this.state;
    const isLandscape = fullscreen && !useAndroidFullscreenModal;

    return (
      <View style={isLandscape ? styles.landscape : [styles.portrait, style]}>
        {videoUrl && !isNullOrEmpty(videoUrl) ? (
          <Video
            ref={this.video}
            uri={videoUrl}
            paused={paused}
            poster={poster}
            fullscreen={fullscreen}
            allowsExternalPlayback
            onLoadStart={this.onLoadVideoStart}
            onLoad={this.onLoadVideoComplete}
            onReadyForDisplay={this.onReadyForDisplay}
            onProgress={this.onVideoProgress}
            onBuffer={this.onBuffer}
            onBandwidthUpdate={this.onBandwidthUpdate}
            onError={this.onVideoError}
            onEnd={this.onVideoEnd}
            onPlayRefused={this.pauseVideo}
            onFullscreenPlayerWillDismiss={this.onFullscreenPlayerWillDismiss}
            style={styles.video}
          />
        ) : null}
        {showControls ? (
          <VideoControls
            {...shown}
            paused={paused}
            duration={Math.max(0, duration)}
            title={videoName}
            onPressBack={handleBack && this.handleHardwareBackPress}
            onPressPlay={this.handlePlayPause}
            onPressReload={this.handleReload}
            handleFullscreen={this.handleFullscreen}
            onSlideStart={this.handlePlayPause}
            onSlideComplete={this.handleSlideComplete}
            onSlideCapture={this.onSlideCapture}
            onPressPause={this.handlePlayPause}
            onPressForward={this.handleSkipForward}
            onPressBackward={this.handleSkipBackward}
            showSkipBackward={this.props.showSkipBackward}
            showSkipForward={this.props.showSkipForward}
          />
        ) : (
          <Touchable
            aria-label="Hiện nút điều khiển"
            activeOpacity={1}
            onPress={this.toggleControls}
            style={StyleSheet.absoluteFill}
          />
        )}
      </View>
    );
  }
}

const {width, height} = Dimens;

const styles = StyleSheet.create({
  portrait: {width, height: width * 0.5625, backgroundColor: '#000000'},
  landscape: {width: height, height: width, backgroundColor: '#000000'},
  video: {...StyleSheet.absoluteFill, backgroundColor: '#000000'},
});
