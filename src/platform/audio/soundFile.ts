import {type AudioStatus, createAudioPlayer} from 'expo-audio';
import {setSoundMode} from './soundMode';
import type {OpenSoundFile, SoundFileReports} from './types';

const PATIENCE = 30_000;

export const openSoundFile: OpenSoundFile = source => {
  const player = createAudioPlayer(typeof source === 'string' ? {uri: source} : source, {
    // Otherwise an iPhone silences films, tracks and recordings when this sound ends.
    keepAudioSessionActive: true,
  });
  let reports: SoundFileReports | undefined;
  // A released player throws at every call.
  let isReleased = false;

  const tell = (outcome: keyof SoundFileReports) => {
    const told = reports;
    reports = undefined;
    told?.[outcome]();
  };
  player.addListener('playbackStatusUpdate', (status: AudioStatus) => {
    if (status.error) tell('onError');
    else if (status.didJustFinish) tell('onEnd');
  });

  return {
    play(next) {
      if (isReleased) return;
      reports = next;
      if (player.currentTime > 0) player.seekTo(0);
      try {
        player.play();
      } catch {
        // An iPhone refuses it during a phone call.
        return tell('onEnd');
      }
      setTimeout(() => {
        if (reports === next && !player.isLoaded) tell('onError');
      }, PATIENCE);
    },
    stop() {
      reports = undefined;
      if (!isReleased) player.pause();
    },
    release() {
      if (isReleased) return;
      isReleased = true;
      reports = undefined;
      // `remove` only takes the player off the library's list; it neither stops nor frees it.
      player.pause();
      player.remove();
      player.release();
    },
  };
};

export function mixWithOtherSounds() {
  setSoundMode('mixWithOthers').catch(() => {});
}
