import {type AudioStatus, createAudioPlayer, setAudioModeAsync} from 'expo-audio';
import type {OpenSoundFile, SoundFileReports} from './types';

const PATIENCE = 30_000;

export const openSoundFile: OpenSoundFile = url => {
  const player = createAudioPlayer({uri: url});
  let reports: SoundFileReports | undefined;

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
      reports = next;
      if (player.currentTime > 0) player.seekTo(0);
      player.play();
      setTimeout(() => {
        if (reports === next && !player.isLoaded) tell('onError');
      }, PATIENCE);
    },
    stop() {
      reports = undefined;
      player.pause();
    },
    release() {
      reports = undefined;
      player.remove();
    },
  };
};

/** Also in silent mode. The sound tracks keep their right to go on in the background. */
export function mixWithOtherSounds() {
  setAudioModeAsync({
    playsInSilentMode: true,
    shouldPlayInBackground: true,
    interruptionMode: 'mixWithOthers',
  }).catch(() => {});
}
