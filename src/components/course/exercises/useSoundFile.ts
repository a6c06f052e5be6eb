import {useCallback, useEffect, useRef, useState} from 'react';
import {usePressDebounce} from '@/components/hooks/usePressDebounce';
import {EVENT} from '@/config/constants/events';
import {showAlert} from '@/platform/alert';
import {openSoundFile} from '@/platform/audio/soundFile';
import type {SoundFile} from '@/platform/audio/types';
import {Services} from '@/session/services';
import {pareUrl} from '@/utils/url';

/** Decoded, and without its query. Throws when the service sent no readable address. */
function soundAddress(content: string): string {
  const {origin, pathname} = pareUrl(decodeURIComponent(content));
  return `${origin}/${pathname}`;
}

/**
 * A sound that a tap plays. It stops when the learner turns the page, and then starts anew with the
 * next tap.
 */
export function useSoundFile(content: string) {
  const [isPlayingAudio, setIsPlayingAudio] = useState(false);
  const player = useRef<SoundFile>(undefined);

  const releasePlayer = useCallback(() => {
    player.current?.release();
    player.current = undefined;
    setIsPlayingAudio(false);
  }, []);

  // biome-ignore lint/correctness/useExhaustiveDependencies: another file needs another player
  useEffect(() => {
    const stopAudio = () => {
      player.current?.stop();
      setIsPlayingAudio(false);
    };
    Services.EventEmitter.on(EVENT.courseExerciseChange, stopAudio);
    return () => {
      Services.EventEmitter.off(EVENT.courseExerciseChange, stopAudio);
      releasePlayer();
    };
  }, [content, releasePlayer]);

  const playAudio = usePressDebounce(() => {
    const onError = () => {
      releasePlayer();
      showAlert({title: 'Thông báo', message: 'File âm thanh này bị lỗi!!'});
    };
    setIsPlayingAudio(true);
    try {
      player.current ??= openSoundFile(soundAddress(content));
      player.current.play({onEnd: releasePlayer, onError});
    } catch {
      onError();
    }
  });

  return {isPlayingAudio, playAudio};
}
