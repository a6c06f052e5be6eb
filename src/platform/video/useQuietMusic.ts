import {useEffect} from 'react';
import {trackPlayer} from '../audio';

/** Music plays on under other screens, and gives way to a film that is heard. */
export function useQuietMusic(isHeard: boolean) {
  useEffect(() => {
    if (isHeard) trackPlayer.pause();
  }, [isHeard]);
}
