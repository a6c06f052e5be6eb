import {useState} from 'react';
import {type ListedPost, useIsShown} from './hidden';

/** Whether the user has hidden a post since its screen opened. If she did before, she wants to see it. */
export function useHasHidden(post?: ListedPost) {
  const isShown = useIsShown();
  const [wasShown] = useState(() => isShown);
  return wasShown(post) && !isShown(post);
}
