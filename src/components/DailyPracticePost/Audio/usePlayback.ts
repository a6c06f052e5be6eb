// What the one track player is doing, for the controls that show it.
import {useEffect, useState, useSyncExternalStore} from 'react';
import {trackPlayer} from '@/platform/audio';

const LOOK_EVERY = 250;

const subscribe = (listener: () => void) => trackPlayer.on('stateChanged', listener);

export const usePlaybackState = () => useSyncExternalStore(subscribe, trackPlayer.state);

/** In seconds. The position moves in whole ones. */
export function useProgress() {
  const [position, setPosition] = useState(0);
  const [duration, setDuration] = useState(0);
  useEffect(() => {
    const timer = setInterval(() => {
      const now = trackPlayer.progress();
      setPosition(Math.floor(now.position));
      setDuration(now.duration);
    }, LOOK_EVERY);
    return () => clearInterval(timer);
  }, []);
  return {position, duration};
}

export const togglePlayer = () =>
  trackPlayer.state() === 'playing' ? trackPlayer.pause() : trackPlayer.play();
