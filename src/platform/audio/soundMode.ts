import {type InterruptionMode, setAudioModeAsync} from 'expo-audio';

let isRecording = false;

/**
 * The one mode that all sound of the application has: it is heard in silent mode and in the
 * background. An iPhone ends a recording when the mode changes to one that doesn't allow it.
 */
export const setSoundMode = (interruptionMode: InterruptionMode) =>
  setAudioModeAsync({
    allowsRecording: isRecording,
    playsInSilentMode: true,
    shouldPlayInBackground: true,
    interruptionMode,
  });

/** While an iPhone may record, a wireless headset sounds like a telephone. */
export function allowRecording(isAllowed: boolean) {
  isRecording = isAllowed;
  return setSoundMode('mixWithOthers');
}
