// The native half of expo-video. Every film loads at once and lasts twenty seconds.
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
      this.duration = 20;
      this.status = 'readyToPlay';
      this.emit('sourceLoad', {duration: this.duration, availableVideoTracks: []});
      this.emit('statusChange', {status: this.status});
      this.emit('timeUpdate', {currentTime: this.currentTime, bufferedPosition: 0});
    });
  }
  replace() {
    this.load();
  }
  async replaceAsync() {
    this.load();
  }
  play() {
    this.playing = true;
  }
  pause() {
    this.playing = false;
  }
  override release() {}
}

standInForExpoModule('ExpoVideo', {VideoPlayer, VideoThumbnail: class extends SharedObject {}});
