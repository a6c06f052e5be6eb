// The video player of courses, exercises and posts. Owners reach its operations and its state
// through a ref.
import {Component, createRef} from 'react';
import {type AppStateStatus, Keyboard} from 'react-native';
import {NavigationContext, type NavigationContextValue} from '@/navigation/NavigationContext';
import {pushSingleScreen} from '@/navigation/pushes';
import {Screens} from '@/navigation/Screens';
import {alertWhenFree} from '@/navigation/showWhenFree';
import {type Orientation, orientation} from '@/platform/orientation';
import type {PlaybackProgress, VideoError, VideoHandle} from '@/platform/video';
import {Storage} from '@/session/Storage';
import {Constants} from '@/theme';
import {PlayerView} from './PlayerView';
import type {
  ContextVideoLogger,
  ContextVideoProps,
  ContextVideoState,
  HandedOverState,
} from './types';
import {WatchClock} from './WatchClock';
import {watchSurroundings} from './watchSurroundings';

export type {ContextVideoLogger, ContextVideoProps, HandedOverState} from './types';

/**
 * Milliseconds, as setTimeout takes them, while the times in the state are in seconds.
 */
const CONTROLS_SHOWN_FOR = 3000;
const SKIP = 15;

/**
 * The clock may run only while this holds, so a pause and a wait for data both stop it.
 */
const advances = ({paused, isLoading}: ContextVideoState) => !paused && !isLoading;

/**
 * The handlers are arrow fields, so PlayerView, watchSurroundings and an owner with a ref can pass
 * them on without losing `this`. Most of them only set state, from which PlayerView draws; a
 * change of position also has to go through the `video` handle.
 */
export class ContextVideo extends Component<ContextVideoProps, ContextVideoState> {
  static contextType = NavigationContext;

  /**
   * The position given by the owner is shown at once, though the video itself is moved there
   * later, in onReadyForDisplay.
   */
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
  /**
   * Taken once, when the player is created; another clock given later in the props is not picked
   * up.
   */
  private clock = this.props.clock ?? new WatchClock();
  /**
   * True from mount to unmount. Outside that time handleFullscreen does nothing, so a late call
   * through a ref cannot turn the phone.
   */
  private isPlaced = false;
  /**
   * Set when this player has locked the phone to landscape, so that on unmount it turns back only
   * what it turned itself.
   */
  private hasTurnedPhone = false;
  private findAddress?: () => void;
  private hasResumed = false;
  private hideTimer?: ReturnType<typeof setTimeout>;
  private stopWatching?: () => void;

  /**
   * Returning true tells the system that the key press is dealt with. The first press in full
   * screen only leaves full screen; handleBack is called on a press outside it.
   */
  handleHardwareBackPress = () => {
    if (this.state.fullscreen) {
      this.handleFullscreen();
    } else {
      Keyboard.dismiss();
      this.props.handleBack?.();
    }
    return true;
  };

  handleOrientation = (turnedTo: Orientation) => {
    // An iPhone's own player turns the picture, and every video that is there hears of it.
    if (Constants.isIOS) return;
    const fullscreen = turnedTo === 'LANDSCAPE-LEFT' || turnedTo === 'LANDSCAPE-RIGHT';
    // Another screen that comes to the front turns the phone back by itself.
    if (!fullscreen) this.hasTurnedPhone = false;
    this.setState({fullscreen});
  };

  getPlayableParams = () => this.clock.read(this.state);

  resetPlayableTimer = () => this.clock.reset();

  /** An owner that could not get an address to play tells how to ask for it again. */
  enableReload = (findAddress?: () => void) => {
    // A call without a function, as onVideoError makes, also drops an earlier one, so handleReload
    // then plays the present address again.
    this.findAddress = findAddress;
    this.setState({couldReload: true, paused: true, isLoading: false});
    if (this.hasTurnedPhone) this.turnBack();
  };

  pauseVideo = () => {
    // Otherwise a timer begun during playback would hide the controls of a paused video.
    clearTimeout(this.hideTimer);
    this.setState({paused: true, showControls: true});
  };

  playVideo = () => {
    // After an error or the end only handleReload or onVideoPlayed gets the video going, since
    // they clear couldReload themselves.
    if (this.state.couldReload) return;
    this.setState({paused: false});
    if (!this.state.isLoading) this.hideControlsLater();
  };

  /** The full-screen screen closes: go on where and how it stopped. */
  toggleFullscreenCallback = (position: number, state: HandedOverState) => {
    this.video.current?.seek(position);
    // A screen that was closed before its video had loaded knows neither of these.
    const {duration, isLoading} = state.isLoading ? this.state : state;
    // `fullscreen` is not among the values handed over and keeps its own. If the other screen
    // closes while still loading with duration 0, and this player knows 120, then 120 stays.
    this.setState({...state, duration, isLoading});
  };

  handleAppStateChange = (appState: AppStateStatus) => {
    if (appState !== 'active' && !this.state.paused) this.pauseVideo();
  };

  handleExerciseChange = (leftIndex?: number) => {
    // Without a pageIndex the default makes both sides equal, so every turn pauses the video. With
    // pageIndex 2, leaving page 1 changes nothing and leaving page 2 pauses.
    const {pageIndex = leftIndex} = this.props;
    if (pageIndex === leftIndex && !this.state.paused) this.pauseVideo();
  };

  toggleControls = () => {
    clearTimeout(this.hideTimer);
    this.setState(({showControls}) => ({showControls: !showControls}));
    if (!this.state.paused) this.hideControlsLater();
  };

  onLoadVideoComplete = (loaded: {duration: number}) => {
    this.clock.length = loaded.duration;
    // Logged in the callback because log reads the duration from the state, which holds the new
    // one only after the update.
    this.setState({duration: loaded.duration}, () => this.log('MediaLoaded', loaded));
    if (!(this.props.togglesControls && this.state.paused)) this.hideControlsLater();
  };

  onReadyForDisplay = () => {
    const {currentPlaybackTime, timeVideo} = this.props;
    // A 0 counts as no position here: with currentPlaybackTime 0 and a shared position of 42,
    // playback resumes at 42.
    const resumeAt = currentPlaybackTime || timeVideo?.current;
    // The resume happens once for each mounted player; a later call must not throw the viewer back
    // to the old position.
    if (!this.hasResumed && resumeAt !== undefined) {
      this.hasResumed = true;
      this.video.current?.seek(resumeAt);
    }
    this.clock.start();
    // componentDidUpdate reports only changes to the clock, so it needs the present value here. If
    // the video is still marked as loading, the clock is held until the setState below lets it
    // run.
    this.clock.setPaused(!advances(this.state));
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
      const {componentId} = this.context as NavigationContextValue;
      alertWhenFree(componentId, {
        title: 'Thông báo',
        message: 'Video đang xảy ra sự cố. Vui lòng thử lại sau ít phút!',
      });
    }
    this.log('PlayerError', error);
  };

  onVideoEnd = () => {
    clearTimeout(this.hideTimer);
    // onEnd runs after the update, so an owner that reads the state through its ref finds the
    // video paused.
    this.setState({paused: true, couldReload: true, showControls: true}, this.props.onEnd);
    this.log('MediaEnded');
  };

  onBuffer = ({isBuffering}: {isBuffering: boolean}) => this.setState({isLoading: isBuffering});

  onBandwidthUpdate = (bandwidth: {bitrate: number}) => this.log('BandwidthUpdate', bandwidth);

  handlePlayPause = () => (this.state.paused ? this.playVideo() : this.pauseVideo());

  /** The controls stay for as long as the thumb is held. */
  handleSlideStart = () => {
    // Start and end of a slide each flip between play and pause, so the second flip restores what
    // was there before. The timer is cleared after the flip because playVideo may have just
    // started it.
    this.handlePlayPause();
    clearTimeout(this.hideTimer);
  };

  /** While the thumb was held, the video may have come to its end. */
  handleSlideComplete = () => {
    if (!this.state.couldReload) this.handlePlayPause();
  };

  onSlideCapture = (seconds: number) => this.seek(seconds);

  handleSkipBackward = () => {
    const {skipSeconds = SKIP} = this.props;
    this.seek(Math.max(0, this.state.currentTime - skipSeconds));
  };

  handleSkipForward = () => {
    const {currentTime, duration} = this.state;
    const {skipSeconds = SKIP, canSkipToEnd} = this.props;
    const target = currentTime + skipSeconds;
    // At 90 of 100 seconds a skip of 15 would reach 105, so it does nothing unless canSkipToEnd is
    // set; then 105 is handed to the video. Without that setting a target of exactly 100 is
    // refused too.
    if (canSkipToEnd ? currentTime <= duration : target < duration) this.seek(target);
  };

  onVideoPlayed = () => this.setState({paused: false, couldReload: false});

  onFullscreenPlayerWillDismiss = () =>
    this.setState({fullscreen: false, isLoading: false, paused: true});

  handleFullscreen = () => {
    if (!this.isPlaced) return;
    Keyboard.dismiss();
    if (Constants.isIOS) {
      this.setState({fullscreen: true, paused: false});
    } else if (this.props.useAndroidFullscreenModal) {
      this.openFullscreenScreen();
    } else if (this.state.fullscreen || this.hasTurnedPhone) {
      // `fullscreen` is not set in this branch or the next: it follows in handleOrientation once
      // the phone reports its turn. hasTurnedPhone covers a second press before that report.
      this.turnBack();
    } else {
      this.hasTurnedPhone = true;
      orientation.lockToLandscapeLeft();
    }
  };

  handleScreenLeft = () => {
    if (!this.state.paused) this.pauseVideo();
    // An iPhone's own player would lie over the next screen.
    if (Constants.isIOS) this.setState({fullscreen: false});
  };

  handleReload = (from: number) => {
    const {findAddress} = this;
    // The function is used up before it is called, so each failure needs a new enableReload to ask
    // for an address again.
    this.findAddress = undefined;
    if (findAddress) {
      this.setState({couldReload: false, isLoading: true, paused: false});
      return findAddress();
    }
    this.seek(from);
    this.setState({couldReload: false, isLoading: false, paused: false});
  };

  private turnBack() {
    this.hasTurnedPhone = false;
    orientation.lockToPortrait();
  }

  private seek(seconds: number) {
    this.video.current?.seek(seconds);
    // The state moves at once, without waiting for the next progress report, so two quick skips of
    // 15 add up to 30.
    this.setState({currentTime: seconds});
  }

  private hideControlsLater() {
    // Restarting the timer leaves one at most, counted from the latest call.
    clearTimeout(this.hideTimer);
    this.hideTimer = setTimeout(() => this.setState({showControls: false}), CONTROLS_SHOWN_FOR);
  }

  private openFullscreenScreen() {
    const {videoUrl = '', fullscreenStackId = Storage.currentScreenStackId} = this.props;
    // Paused first, so that the two screens don't play together. The other screen gets the same
    // clock, and hands its position and state back through toggleFullscreenCallback.
    this.pauseVideo();
    const props = {
      videoUrl,
      currentTime: this.state.currentTime,
      callbackToggleFullscreen: this.toggleFullscreenCallback,
      clock: this.clock,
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
    const {componentId} = this.context as NavigationContextValue;
    // handleBack and useAndroidFullscreenModal are read here once: setting either after mount adds
    // no listener.
    this.stopWatching = watchSurroundings(this, componentId);
  }

  componentWillUnmount() {
    this.isPlaced = false;
    // The clock may belong to the owner and outlive this player, so it has to be stopped
    // explicitly.
    this.clock.setPaused(true);
    clearTimeout(this.hideTimer);
    this.stopWatching?.();
    if (this.hasTurnedPhone) this.turnBack();
  }

  componentDidUpdate(_: ContextVideoProps, previous: ContextVideoState) {
    const isAdvancing = advances(this.state);
    if (advances(previous) !== isAdvancing) this.clock.setPaused(!isAdvancing);
  }

  render() {
    return <PlayerView player={this} settings={this.props} state={this.state} video={this.video} />;
  }
}
