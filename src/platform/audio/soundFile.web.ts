import type {OpenSoundFile, SoundFileReports} from './types';

/** Over a weak connection an element may wait for ever. */
const PATIENCE = 30_000;

export const openSoundFile: OpenSoundFile = source => {
  const element = new Audio(String(source));
  let reports: SoundFileReports | undefined;

  const tell = (outcome: keyof SoundFileReports) => {
    const told = reports;
    reports = undefined;
    told?.[outcome]();
  };
  // Comes at the end too, and when a call or the headset has stopped the sound.
  element.onpause = () => tell('onEnd');
  element.onerror = () => tell('onError');

  return {
    play(next) {
      reports = next;
      element.currentTime = 0;
      element.play().catch(({name}: DOMException) => {
        if (name === 'NotAllowedError') tell('onEnd');
        else if (name !== 'AbortError') tell('onError');
      });
      setTimeout(() => {
        if (reports === next && element.readyState < element.HAVE_FUTURE_DATA) tell('onError');
      }, PATIENCE);
    },
    stop() {
      reports = undefined;
      element.pause();
    },
    release() {
      reports = undefined;
      element.pause();
      element.removeAttribute('src');
      element.load();
    },
  };
};

/** A browser mixes by itself. */
export const mixWithOtherSounds = () => {};
