import {whileBusy} from '@/navigation';
import {Screens} from '@/navigation/Screens';
import {host} from '@/platform/navigation';
import {VoiceRecognizerService as recognizer} from './VoiceRecognizerService';

/**
 * What is handed in takes along what the learner has just said: this ends her recording, and waits
 * for its score. Resolves with false when none came, as she has been told, or when she doesn't wait.
 */
export async function whenScored(): Promise<boolean> {
  if ((await recognizer.getState()) === 'NONE') return true;
  const listeners: (() => void)[] = [];
  const scoring = new Promise<boolean>(resolve => {
    listeners.push(
      // It tells the channel of a recording that still runs.
      recognizer.onVoice(({channel}) => recognizer.stop(channel)).remove,
      recognizer.onSpeechRecognized(() => resolve(true)).remove,
      recognizer.onModuleStateChange(({state}) => {
        if (state === 'NONE') resolve(false);
      }).remove,
      host.onModalDismissed(({componentName}) => {
        if (componentName === Screens.BusyBox) resolve(false);
      }),
    );
  });
  const isScored = await whileBusy(() => scoring);
  for (const remove of listeners) remove();
  // She may have said something on another page too.
  return isScored && whenScored();
}
