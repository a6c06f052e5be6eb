// The native half of expo-audio, as its Android sources behave.
import {GRANTED, nothing, SharedObject, standInForExpoModule} from './expoModule';

/** Every player that was made, the newest last. */
export const audioPlayers: AudioPlayer[] = [];

class AudioPlayer extends SharedObject {
  currentTime = 0;
  duration = 0;
  isLoaded = false;
  playing = false;
  isReleased = false;

  constructor(source: object | null) {
    super();
    audioPlayers.push(this);
    if (source) this.replace(source);
  }

  private change(status: Partial<AudioPlayer>) {
    if (this.isReleased) throw new Error('The player has been released.');
    Object.assign(this, status);
    setTimeout(() => this.emit('playbackStatusUpdate', this.currentStatus));
  }

  get currentStatus() {
    const {currentTime, duration, isLoaded, playing} = this;
    return {currentTime, duration, isLoaded, playing};
  }

  replace(source: object | null) {
    if (!source) throw new Error('The source of a player must not be null.');
    this.change({isLoaded: true, currentTime: 0, duration: 20});
  }
  play() {
    this.change({playing: true});
  }
  pause() {
    this.change({playing: false});
  }
  async seekTo(currentTime: number) {
    this.change({currentTime});
  }
  override release() {
    this.isReleased = true;
  }
  /** Only takes the player off the library's list. */
  remove() {}
  setPlaybackRate() {}
  setActiveForLockScreen() {}
  clearLockScreenControls() {}
}

class AudioRecorder extends SharedObject {
  isRecording = false;
  uri: string | null = null;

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
  setAudioModeAsync: nothing,
  getRecordingPermissionsAsync: async () => GRANTED,
  requestRecordingPermissionsAsync: async () => GRANTED,
});
