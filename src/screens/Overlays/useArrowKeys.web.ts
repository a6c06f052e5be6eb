import {useEffect} from 'react';
import {useLatestCallback} from '@/components/hooks/useLatestCallback';

/** Calls back with the direction of the arrow that was pressed. */
export function useArrowKeys(turn: (by: 1 | -1) => void): void {
  const onKey = useLatestCallback(({key}: KeyboardEvent) => {
    if (key === 'ArrowRight') turn(1);
    if (key === 'ArrowLeft') turn(-1);
  });
  useEffect(() => {
    window.addEventListener('keydown', onKey);
    return () => window.removeEventListener('keydown', onKey);
  }, [onKey]);
}
