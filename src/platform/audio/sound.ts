// The device library plays the sound, also in the background. It answers play, pause and seek of
// the notification and the lock screen by itself, and offers no way from track to track there.
import type {AudioStatus} from 'expo-audio';
import {Platform} from 'react-native';
import type {CreateSound} from './types';

export const createSound: CreateSound = async ({onState, onEnd}) => {
  const {createAudioPlayer} = await import('expo-audio');
  const {setSoundMode} = await import('./soundMode');
  await setSoundMode('doNotMix');
  // Otherwise an iPhone ends the sound of the whole application when a track pauses or ends.
  const player = createAudioPlayer(null, {keepAudioSessionActive: true});
  let isLoaded = false;
  let isReady = false;
  let hasFailed = false;
  let isOnLockScreen = false;
  let isHeard = false;

  player.addListener('playbackStatusUpdate', (status: AudioStatus) => {
    if (!isLoaded) {
      // An iPhone begins a track that was still loading when the tracks were closed.
      if (status.playing) player.pause();
      return;
    }
    if (status.error) {
      hasFailed = true;
      return onState('error');
    }
    // After a failure the library tells that nothing plays. That is no pause: `play` would do nothing.
    if (hasFailed && !status.playing) return;
    hasFailed = false;
    if (status.didJustFinish) return onEnd();
    // The status may still be that of the track before.
    if (player.isLoaded && !isReady) {
      isReady = true;
      onState('ready');
    }
    keepFocus(status);
    if (status.playing) onState('playing');
    else if (status.isBuffering || !isReady) onState('buffering');
    else if (status.timeControlStatus === 'paused' && status.currentTime > 0) onState('paused');
  });

  /** A short sound, a recording or a film may have changed the mode. */
  const takeOver = () => setSoundMode('doNotMix').catch(() => {});

  /**
   * Android stops the sound for a call or another application only while it has the focus. The
   * library gives that back whenever nothing is heard, also after a step, and asks for it in `play`.
   */
  function keepFocus({playing, isBuffering}: AudioStatus) {
    const wasHeard = isHeard;
    isHeard = playing && !isBuffering;
    const playsOn = isHeard && !wasHeard;
    // The player itself knows whether she has paused it since.
    if (Platform.OS === 'android' && playsOn && player.playing) player.play();
  }

  return {
    load({url, title, artist}) {
      isLoaded = true;
      isReady = false;
      hasFailed = false;
      onState('buffering');
      takeOver();
      // Otherwise an iPhone begins the next track by itself, even if it is paused while it loads.
      if (player.playing) player.pause();
      player.replace({uri: url});
      // On an iPhone each activation adds a handler to the headset's button, and two undo each other.
      if (isOnLockScreen) player.updateLockScreenMetadata({title, artist});
      else player.setActiveForLockScreen(true, {title, artist});
      isOnLockScreen = true;
    },
    play() {
      if (!isLoaded) return;
      takeOver();
      try {
        player.play();
      } catch {
        // An iPhone refuses it during a phone call. It stays paused until the next tap.
      }
    },
    pause: () => player.pause(),
    seekTo(seconds) {
      // An iPhone refuses to seek in a track that is not loaded, and may end the application for it.
      if (isReady && !hasFailed) player.seekTo(seconds);
    },
    // The native player can't be emptied: it keeps its last sound until the next is loaded.
    unload() {
      isLoaded = false;
      isOnLockScreen = false;
      player.pause();
      player.clearLockScreenControls();
    },
    progress: () =>
      isLoaded
        ? {position: player.currentTime, duration: player.duration}
        : {position: 0, duration: 0},
    offerControls() {},
  };
};
