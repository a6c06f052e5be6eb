import {mixWithOtherSounds, openSoundFile} from '@/platform/audio/soundFile';

/** Tells the learner by ear whether her answer was right. It plays on when the screen closes. */
export function playVerdictSound(isRight: boolean) {
  mixWithOtherSounds();
  const sound = openSoundFile(
    isRight ? require('@assets/audio/correct.mp3') : require('@assets/audio/wrong.mp3'),
  );
  sound.play({onEnd: sound.release, onError: sound.release});
}
