// The native half of expo-video. Every film loads at once, lasts twenty seconds, and gets no
// further than its first moment.
import {SharedObject, standInForExpoModule} from './expoModule';

/** Those of the application's films, in the order in which they were made. */
export const videoPlayers: VideoPlayer[] = [];

class VideoPlayer extends SharedObject {
  private position = 0;
  duration = 0;
  status = 'loading';
  playing = false;
  bufferOptions = {};
  keepScreenOnWhilePlaying = true;
  private hasStopped = false;
  private isReleased = false;
  /** JavaScript stands still for each until the phone's main thread has time. */
  blockingReads = 0;

  constructor() {
    super();
    videoPlayers.push(this);
    this.load();
  }

  /** Android takes a film that has never played for one that plays. */
  get keepsScreenOn() {
    return this.keepScreenOnWhilePlaying && (this.playing || !this.hasStopped);
  }

  get currentTime() {
    if (this.isReleased) throw new Error('Cannot use shared object that was already released');
    this.blockingReads++;
    return this.position;
  }
  set currentTime(seconds) {
    this.position = seconds;
  }
  get bufferedPosition() {
    this.blockingReads++;
    return this.duration;
  }

  private load() {
    setTimeout(() => {
      this.duration = 20;
      this.status = 'readyToPlay';
      this.emit('sourceLoad', {duration: this.duration, availableVideoTracks: []});
      this.emit('statusChange', {status: this.status});
      this.tellTime();
    });
  }
  tellTime() {
    this.emit('timeUpdate', {currentTime: this.position, bufferedPosition: this.duration});
  }
  replace() {
    this.load();
  }
  async replaceAsync() {
    this.load();
  }
  play() {
    this.setPlaying(true);
    setTimeout(() => {
      this.position ||= 0.25;
      this.tellTime();
    });
  }
  /** An iPhone says "loaded" even then. */
  fail() {
    this.status = 'error';
    this.emit('statusChange', {status: this.status, error: {message: 'gone'}});
    this.emit('sourceLoad', {duration: Number.NaN, availableVideoTracks: []});
  }
  /** The phone does so too: for a call, and when the application leaves the front. */
  pause() {
    this.setPlaying(false);
  }
  private setPlaying(isPlaying: boolean) {
    if (this.playing === isPlaying) return;
    this.playing = isPlaying;
    this.hasStopped ||= !isPlaying;
    this.emit('playingChange', {isPlaying});
  }
  override release() {
    this.isReleased = true;
  }
}

standInForExpoModule('ExpoVideo', {VideoPlayer, VideoThumbnail: class extends SharedObject {}});
