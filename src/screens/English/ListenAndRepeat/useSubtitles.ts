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
  const sources = useMemo(() => {
    const named = withRepeat ? [content?.subtitle] : listOf(content?.subtitles);
    return named.filter(source => source != null);
  }, [content, withRepeat]);

  useEffect(() => {
    if (sources.length === 0) return;
    const loading: Vtt = new Vtt(sources, () => setVtt(loading));
  }, [sources]);

  return {isLoading: sources.length > 0 && !vtt, vtt};
}
