// The posts that the user has hidden, and the people whom she has blocked. The service leaves them out
// of what it sends from then on; the lists that it sent before do so here.
import {useCallback, useMemo} from 'react';
import {onUserLeft} from '@/session/owner';
import {createCell} from '@/utils/cell';
import type {Id} from '../records';

type Name = `post ${Id}` | `user ${Id}`;
export type ListedPost = {id: Id; user?: {id?: Id | null} | null};

const NONE: ReadonlySet<string> = new Set();
const hidden = createCell(NONE);
onUserLeft(() => hidden.set(NONE));

export const leaveLists = (name: Name) => hidden.set(new Set(hidden.get()).add(name));

/** For what the service goes on showing her. */
export const returnToLists = (name: Name) =>
  hidden.set(new Set([...hidden.get()].filter(one => one !== name)));

/** Tells whether a post belongs in a list. The function is a new one when the user has hidden something. */
export function useIsShown() {
  const gone = hidden.use();
  return useCallback(
    (post?: ListedPost) =>
      !post || !(gone.has(`post ${post.id}`) || gone.has(`user ${post.user?.id}`)),
    [gone],
  );
}

/** The rows of a list without the posts that have been hidden. `postOf` gives nothing for others. */
export function useShownPosts<Row, Rows extends readonly Row[] | null | undefined>(
  rows: Rows,
  postOf: (row: Row) => ListedPost | undefined,
) {
  const isShown = useIsShown();
  // biome-ignore lint/correctness/useExhaustiveDependencies: a row's post is always found alike
  return useMemo(() => {
    const isRowShown = (row: Row) => isShown(postOf(row));
    return !rows || rows.every(isRowShown) ? rows : rows.filter(isRowShown);
  }, [rows, isShown]);
}
