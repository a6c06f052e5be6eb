import {useEffect, useState} from 'react';
import {wantedUntil} from '@/store/askWorker';

/**
 * Returns what runs a read of workers for a component. The next one makes it unwanted, and so does the
 * component's end; then its answer never comes.
 */
export function useNewestRead() {
  const [reads] = useState(() => {
    let wanted = new AbortController();
    return {
      start<Result>(load: () => Result) {
        wanted.abort();
        wanted = new AbortController();
        return wantedUntil(wanted.signal, load);
      },
      stop: () => wanted.abort(),
    };
  });
  useEffect(() => reads.stop, [reads]);
  return reads.start;
}
