// The library's list, made safe for rows that are added in a transition, as further pages are, and for
// a list that gets shorter. One that stands whole inside a page is a `ListInPage`.
import {type FlashListProps, type FlashListRef, FlashList as List} from '@shopify/flash-list';
import {type Ref, useLayoutEffect, useMemo, useRef} from 'react';
import './goneRows';

type ListProps<Item> = Omit<FlashListProps<Item>, 'scrollEnabled'> & {
  ref?: Ref<FlashListRef<Item>>;
};

export function FlashList<Item>(props: ListProps<Item>) {
  return <List {...props} data={useGrowingCopy(props.data)} />;
}

/**
 * The list notes which rows it shows while it renders, not when the render is committed. When a
 * transition is interrupted, it therefore looks for the new rows in the data it had before. So that
 * data is a copy, which gets the new rows too. This can go once the list's rendering is pure.
 */
function useGrowingCopy<Item>(data: readonly Item[] | null | undefined) {
  const committed = useRef<Item[]>(undefined);
  const copy = useMemo(() => {
    if (!data) return undefined;
    if (committed.current && committed.current.length < data.length) {
      Object.assign(committed.current, data);
    }
    return [...data];
  }, [data]);
  useLayoutEffect(() => {
    committed.current = copy;
  }, [copy]);
  return copy;
}
