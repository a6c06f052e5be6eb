import type {VideoPlayer} from 'expo-video';
import {type RefObject, useEffect, useEffectEvent} from 'react';
import {AppState} from 'react-native';
import type {VideoProps} from './types';

/** Within this time, a player that can do what it was told does it. */
const SETTLING = 1000;

/**
 * Both systems stop a video when the application leaves the front, and leave it so: it plays again
 * when she is back. Its owner hears of what else stops it, or starts it.
 */
export function useOutsideControl(
  player: VideoPlayer,
  paused: boolean,
  hasEnded: RefObject<boolean>,
  {onPlayRefused, onPlayed}: Pick<VideoProps, 'onPlayRefused' | 'onPlayed'>,
) {
  const compare = useEffectEvent(() => {
    if (AppState.currentState !== 'active') return;
    if (player.playing) {
      if (!paused) return;
      hasEnded.current = false;
      onPlayed?.();
    } else if (!paused && !hasEnded.current && player.status === 'readyToPlay') {
      onPlayRefused?.();
    }
  });
  const playOn = useEffectEvent(() => {
    if (!paused) player.play();
  });

  useEffect(() => {
    let timer: ReturnType<typeof setTimeout> | undefined;
    const compareLater = () => {
      clearTimeout(timer);
      timer = setTimeout(compare, SETTLING);
    };
    const changes = player.addListener('playingChange', compareLater);
    const states = AppState.addEventListener('change', state => {
      if (state === 'active') playOn();
      compareLater();
    });
    return () => {
      clearTimeout(timer);
      changes.remove();
      states.remove();
    };
  }, [player]);
}
