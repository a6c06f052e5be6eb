// The native half of expo-audio, as its Android sources behave. The rules of an iPhone that differ
// and have once broken something are kept beside them.
import {GRANTED, SharedObject, standInForExpoModule} from './expoModule';

/** Every player that was made, the newest last. */
export const audioPlayers: AudioPlayer[] = [];

/**
 * The sound of the whole application. Without it films and recordings stop, too. While it mixes with
 * that of other applications, an iPhone's lock screen shows no controls, and Android tells of no call.
 */
export const audioSession = {
  isActive: true,
  interruptionMode: 'mixWithOthers',
  /** During a phone call an iPhone refuses every sound. */
  isInCall: false,
  /** Android stops the sound for a call or another application only while it has the focus. */
  hasFocus: false,
};

/** What answers the headset's button. An even number of toggles does nothing. */
export const headset = {toggles: 0};

class AudioPlayer extends SharedObject {
  currentTime = 0;
  duration = 0;
  isLoaded = false;
  playing = false;
  isReleased = false;
  private waiting?: ReturnType<typeof setTimeout>;

  constructor(
    source: object | null,
    _updateInterval: number,
    private readonly keepsSession: boolean,
  ) {
    super();
    audioPlayers.push(this);
    if (source) this.replace(source);
  }

  private change(status: Partial<AudioPlayer>, event?: object) {
    if (this.isReleased) throw new Error('The player has been released.');
    const wasPlaying = this.playing;
    Object.assign(this, status);
    if (wasPlaying && !audioPlayers.some(({playing}) => playing)) audioSession.hasFocus = false;
    const told = {...this.currentStatus, ...event};
    setTimeout(() => this.emit('playbackStatusUpdate', told));
  }

  private endSession() {
    if (this.keepsSession) return;
    setTimeout(() => {
      audioSession.isActive = audioPlayers.some(({playing}) => playing);
    }, 100);
  }

  get currentStatus() {
    const {currentTime, duration, isLoaded, playing} = this;
    const timeControlStatus = playing ? 'playing' : 'paused';
    return {currentTime, duration, isLoaded, playing, timeControlStatus, isBuffering: false};
  }

  replace(source: object | null) {
    if (!source) throw new Error('The source of a player must not be null.');
    const wasPlaying = this.playing;
    this.change({isLoaded: true, currentTime: 0, duration: 20, playing: false});
    // As on an iPhone: once it has loaded, whatever was asked for meanwhile.
    if (wasPlaying) setTimeout(() => this.play(), 100);
  }
  play() {
    if (audioSession.isInCall) throw new Error('Session activation failed');
    audioSession.isActive = true;
    audioSession.hasFocus ||= audioSession.interruptionMode !== 'mixWithOthers';
    if (this.isLoaded && !this.playing) this.change({playing: true});
  }
  /** It plays on by itself. Until then its status says that it plays, and the player that it doesn't. */
  waitForData() {
    if (!this.playing) return;
    this.change({playing: false}, {playing: true, isBuffering: true});
    this.waiting = setTimeout(() => this.change({playing: true}), 100);
  }
  pause() {
    clearTimeout(this.waiting);
    this.change({playing: false});
    this.endSession();
  }
  /** The sound comes to its end. */
  finish() {
    this.change({playing: false, currentTime: this.duration}, {didJustFinish: true});
    this.endSession();
  }
  /** The connection breaks off. */
  fail() {
    const failed = {isLoaded: false, playing: false, currentTime: 5};
    this.change(failed, {error: 'Source error'});
    this.change(failed);
  }
  async seekTo(currentTime: number) {
    if (!this.isLoaded) throw new Error('An item must be ready before it can seek.');
    this.change({currentTime});
    this.waitForData();
  }
  override release() {
    this.isReleased = true;
  }
  /** Only takes the player off the library's list. */
  remove() {}
  setPlaybackRate() {}
  setActiveForLockScreen() {
    headset.toggles += 1;
  }
  updateLockScreenMetadata() {}
  /** The toggles stay. */
  clearLockScreenControls() {}
}

/** Every recorder that was made, the newest last. */
export const audioRecorders: AudioRecorder[] = [];

class AudioRecorder extends SharedObject {
  isRecording = false;
  uri: string | null = null;

  constructor() {
    super();
    audioRecorders.push(this);
  }

  async prepareToRecordAsync() {
    this.uri = 'file:///cache/recording.m4a';
  }
  record() {
    this.isRecording = true;
  }
  async stop() {
    this.isRecording = false;
  }
  getStatus() {
    return {canRecord: true, isRecording: this.isRecording, durationMillis: 0, url: this.uri};
  }
  override release() {}
}

standInForExpoModule('ExpoAudio', {
  AudioPlayer,
  AudioRecorder,
  AudioPlaylist: class extends SharedObject {},
  async setAudioModeAsync({interruptionMode = 'mixWithOthers', allowsRecording = false}) {
    Object.assign(audioSession, {interruptionMode});
    // As on an iPhone.
    if (!allowsRecording) for (const recorder of audioRecorders) recorder.isRecording = false;
  },
  getRecordingPermissionsAsync: async () => GRANTED,
  requestRecordingPermissionsAsync: async () => GRANTED,
});
