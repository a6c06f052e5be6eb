import {type InterruptionMode, setAudioModeAsync} from 'expo-audio';

/** A microphone that opened late may close after the next one has opened. */
let openMicrophones = 0;

/**
 * The one mode that all sound of the application has: it is heard in silent mode and in the
 * background. An iPhone ends a recording when the mode changes to one that doesn't allow it.
 */
export const setSoundMode = (interruptionMode: InterruptionMode) =>
  setAudioModeAsync({
    allowsRecording: openMicrophones > 0,
    playsInSilentMode: true,
    shouldPlayInBackground: true,
    interruptionMode,
  });

/** While an iPhone may record, a wireless headset sounds like a telephone. */
export function allowRecording(isAllowed: boolean) {
  openMicrophones += isAllowed ? 1 : -1;
  return setSoundMode('mixWithOthers');
}
