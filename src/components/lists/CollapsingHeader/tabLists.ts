// The lists under a collapsing header, one for each tab, and where each of them stands.

type TabList = {scrollTo: (offset: number, animated: boolean) => void};

export function createTabLists(firstKey: string) {
  const lists = new Map<string, TabList>();
  const offsets = new Map<string, number>();
  let activeKey = firstKey;
  let headerHeight = 0;

  const offsetOf = (key: string) => offsets.get(key) ?? 0;

  function scroll(key: string, offset: number, animated = false) {
    lists.get(key)?.scrollTo(offset, animated);
    if (!animated) offsets.set(key, offset);
  }

  /** Brings a list to where it shows the header as the active list does. */
  function alignOne(key: string) {
    const offset = offsetOf(activeKey);
    if (offset < 0) return;
    const isBothPast = offset >= headerHeight && offsetOf(key) >= headerHeight;
    const target = Math.min(offset, headerHeight);
    if (!isBothPast && offsetOf(key) !== target) scroll(key, target);
  }

  return {
    /** Where the active list stands. */
    offset: () => offsetOf(activeKey),
    headerHeight: () => headerHeight,
    setHeaderHeight(height: number) {
      headerHeight = height;
    },

    /** A list that takes the place of an earlier one begins at its first row, or above it. */
    register(key: string, list: TabList) {
      lists.set(key, list);
      scroll(key, Math.min(Math.max(offsetOf(key), 0), headerHeight));
      return () => {
        if (lists.get(key) === list) lists.delete(key);
      };
    },
    remember(key: string, offset: number) {
      offsets.set(key, offset);
    },
    /** The header stays where it is, also when the tab's list isn't built yet. */
    activate(key: string) {
      if (key !== activeKey) alignOne(key);
      activeKey = key;
    },
    align() {
      for (const key of lists.keys()) if (key !== activeKey) alignOne(key);
    },
    scrollActive(offset: number, animated = false) {
      if (lists.has(activeKey)) scroll(activeKey, offset, animated);
    },
    glideAll(offset: number) {
      for (const key of lists.keys()) scroll(key, offset, true);
    },
  };
}

export type TabLists = ReturnType<typeof createTabLists>;
