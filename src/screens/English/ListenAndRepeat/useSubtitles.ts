import {useEffect, useMemo, useState} from 'react';
import type {ListenAndRepeatContent} from '@/api/english/records';
import {listOf} from '@/api/records';
import {Vtt} from './subtitles/Vtt';

/** Loads the subtitles of a practice. A practice that names none has nothing to wait for. */
export function useSubtitles(
  content: ListenAndRepeatContent | null | undefined,
  withRepeat: boolean,
) {
  const [vtt, setVtt] = useState<Vtt>();
  const [attempt, setAttempt] = useState(0);
  const sources = useMemo(() => {
    const named = withRepeat ? [content?.subtitle] : listOf(content?.subtitles);
    return named.filter(source => source != null);
  }, [content, withRepeat]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: each attempt loads anew
  useEffect(() => {
    if (sources.length === 0) return;
    setVtt(undefined);
    const loading: Vtt = new Vtt(sources, () => setVtt(loading));
  }, [sources, attempt]);

  return {
    vtt,
    isLoading: sources.length > 0 && !vtt,
    // A film can be listened to without its lines, but not spoken along to.
    hasFailed: withRepeat && vtt?.hasFailed,
    retry: () => setAttempt(attempt + 1),
  };
}
