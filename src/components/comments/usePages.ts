import {useCallback, useEffect, useRef, useState} from 'react';

type Pages<Item> = {
  size: number;
  load: (offset: number) => Promise<Item[]>;
  onPage: (page: Item[]) => void;
};

/**
 * Loads a list page by page, the first one at once. A page that fails is asked for again when the
 * user comes to the end of the list once more.
 */
export function usePages<Item>(pages: Pages<Item>) {
  const [isLoading, setIsLoading] = useState(true);
  const latest = useRef(pages);
  useEffect(() => {
    latest.current = pages;
  });
  const now = useRef({offset: 0, isBusy: false, isLast: false});

  const loadNext = useCallback(async () => {
    const {size, load} = latest.current;
    const state = now.current;
    if (state.isBusy || state.isLast) return;
    state.isBusy = true;
    setIsLoading(true);
    try {
      const page = await load(state.offset);
      state.offset += page.length;
      state.isLast = page.length < size;
      latest.current.onPage(page);
    } catch {
      // The list stays as it was.
    }
    state.isBusy = false;
    setIsLoading(false);
  }, []);
  useEffect(() => {
    loadNext();
  }, [loadNext]);

  return {
    isLoading,
    loadNext,
    /** One entry less lies before the next page. */
    stepBack: useCallback(() => {
      now.current.offset = Math.max(0, now.current.offset - 1);
    }, []),
  };
}
