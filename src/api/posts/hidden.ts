// The posts that the user has hidden. The service leaves them out of what it sends from then on; the
// lists that it sent before do so here.
import {useMemo} from 'react';
import {onUserLeft} from '@/session/owner';
import {createCell} from '@/utils/cell';
import type {Id} from '../records';

const NONE: ReadonlySet<string> = new Set();
const hidden = createCell(NONE);
onUserLeft(() => hidden.set(NONE));

export const leaveLists = (postId: Id) => hidden.set(new Set(hidden.get()).add(String(postId)));

/** Their ids, as texts. */
export const useHiddenPosts = hidden.use;

/** The rows of a list without the posts that have been hidden. `postIdOf` gives nothing for others. */
export function useShownPosts<Row, Rows extends readonly Row[] | null | undefined>(
  rows: Rows,
  postIdOf: (row: Row) => Id | undefined,
) {
  const gone = useHiddenPosts();
  // biome-ignore lint/correctness/useExhaustiveDependencies: a row's post is always found alike
  return useMemo(() => {
    const isShown = (row: Row) => !gone.has(String(postIdOf(row)));
    return !rows || rows.every(isShown) ? rows : rows.filter(isShown);
  }, [rows, gone]);
}
