import {useCallback, useEffect, useRef, useState} from 'react';
import {useAppEvent} from '@/components/hooks/useAppEvent';
import {usePressDebounce} from '@/components/hooks/usePressDebounce';
import {EVENT} from '@/config/constants/events';
import {useComponentDidDisappear} from '@/navigation/hooks';
import {useNavigationContext} from '@/navigation/NavigationContext';
import {showAlert} from '@/platform/alert';
import {mixWithOtherSounds, openSoundFile} from '@/platform/audio/soundFile';
import type {SoundFile} from '@/platform/audio/types';
import {Services} from '@/session/services';
import {pareUrl} from '@/utils/url';

/** Decoded, and without its query. Throws when the service sent no readable address. */
function soundAddress(content: string): string {
  const {origin, pathname} = pareUrl(decodeURIComponent(content));
  if (!pathname) throw new Error('The sound has no address');
  return `${origin}/${pathname}`;
}

export const alertBroken = () =>
  showAlert({title: 'Thông báo', message: 'File âm thanh này bị lỗi!!'});

/**
 * A sound that a tap plays. It stops when the learner turns the page (with a `pageIndex` only that
 * one), begins to speak or opens another screen, but not when the phone is locked. The next tap
 * starts it anew.
 */
export function useSoundFile(
  content: string,
  onBroken: () => void = alertBroken,
  pageIndex?: number,
) {
  const [isPlayingAudio, setIsPlayingAudio] = useState(false);
  const player = useRef<SoundFile>(undefined);

  const releasePlayer = useCallback(() => {
    player.current?.release();
    player.current = undefined;
    setIsPlayingAudio(false);
  }, []);

  useAppEvent(EVENT.recordingStart, releasePlayer);
  useComponentDidDisappear(releasePlayer, useNavigationContext().componentId);

  // biome-ignore lint/correctness/useExhaustiveDependencies: another file needs another player
  useEffect(() => {
    const stopAudio = (leftIndex?: number) => {
      if (pageIndex !== undefined && leftIndex !== pageIndex) return;
      player.current?.stop();
      setIsPlayingAudio(false);
    };
    Services.EventEmitter.on(EVENT.courseExerciseChange, stopAudio);
    return () => {
      Services.EventEmitter.off(EVENT.courseExerciseChange, stopAudio);
      releasePlayer();
    };
  }, [content, pageIndex, releasePlayer]);

  const playAudio = usePressDebounce(() => {
    const onError = () => {
      releasePlayer();
      onBroken();
    };
    setIsPlayingAudio(true);
    mixWithOtherSounds();
    try {
      player.current ??= openSoundFile(soundAddress(content));
      player.current.play({onEnd: releasePlayer, onError});
    } catch {
      onError();
    }
  });

  return {isPlayingAudio, playAudio};
}
