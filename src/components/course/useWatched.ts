// What the user has watched of a film, and how long she has read a text, counts at her next visit
// too, until she signs out.
import {useCallback, useEffect, useMemo, useState} from 'react';
import {useStore} from 'react-redux';
import type {Id} from '@/api/records';
import {WatchClock, type Watched} from '@/components/video/ContextVideo/WatchClock';
import {forThisUser} from '@/session/owner';
import type {RootState} from '@/store';
import {keepFilmWatched} from '@/store/courses/actions';

/** Nothing is kept of a film without a name. */
export function useWatched(film: Id | null | undefined) {
  const store = useStore<RootState>();
  return useMemo(() => {
    // A logout closes the player too, and the next user has watched nothing.
    const run = forThisUser();
    return {
      read: () => (film ? store.getState().courses.watched[film] : undefined),
      keep(watched: Watched) {
        if (film) run(async () => store.dispatch(keepFilmWatched({film, ...watched})));
      },
    };
  }, [store, film]);
}

/** The clock for the player of this film. Its screen holds it, so it outlives a player that fails. */
export function useWatchClock(film: Id | null | undefined): WatchClock {
  const {read, keep} = useWatched(film);
  return useMemo(() => new WatchClock(read(), keep), [read, keep]);
}

/**
 * Tells for how many seconds she has had this text open, on all her visits. A text without a name
 * counts for this visit only.
 */
export function useTimeRead(text: string | undefined) {
  const {read, keep} = useWatched(text);
  const [openedAt] = useState(Date.now);
  const before = useMemo(() => read()?.duration ?? 0, [read]);
  const tell = useCallback(() => before + (Date.now() - openedAt) / 1000, [before, openedAt]);
  useEffect(() => () => keep({duration: tell(), videoDuration: 0}), [keep, tell]);
  return tell;
}
