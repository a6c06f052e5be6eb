import {whileBusy} from '@/navigation';
import {VoiceRecognizerService} from './VoiceRecognizerService';

/** What is handed in takes along what the learner has just said: this waits for its score. */
export async function whenScored() {
  if ((await VoiceRecognizerService.getState()) !== 'RECOGNIZING') return;
  await whileBusy(
    () =>
      new Promise<void>(resolve => {
        const listener = VoiceRecognizerService.addListener('onModuleStateChange', ({state}) => {
          if (state !== 'NONE') return;
          listener.remove();
          resolve();
        });
      }),
  );
}
