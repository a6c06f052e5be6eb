// The native half of expo-video. Every film loads at once, lasts twenty seconds, and gets no
// further than its first moment.
import {SharedObject, standInForExpoModule} from './expoModule';

class VideoPlayer extends SharedObject {
  currentTime = 0;
  bufferedPosition = 0;
  duration = 0;
  status = 'loading';
  playing = false;

  constructor() {
    super();
    this.load();
  }

  private load() {
    setTimeout(() => {
      this.duration = this.bufferedPosition = 20;
      this.status = 'readyToPlay';
      this.emit('sourceLoad', {duration: this.duration, availableVideoTracks: []});
      this.emit('statusChange', {status: this.status});
      this.tellTime();
    });
  }
  private tellTime() {
    const {currentTime, bufferedPosition} = this;
    this.emit('timeUpdate', {currentTime, bufferedPosition});
  }
  replace() {
    this.load();
  }
  async replaceAsync() {
    this.load();
  }
  play() {
    this.playing = true;
    setTimeout(() => {
      this.currentTime ||= 0.25;
      this.tellTime();
    });
  }
  pause() {
    this.playing = false;
  }
  override release() {}
}

standInForExpoModule('ExpoVideo', {VideoPlayer, VideoThumbnail: class extends SharedObject {}});
