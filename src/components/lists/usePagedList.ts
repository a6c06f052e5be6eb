// Loads a list page by page into the state of its screen. One load runs at a time, a new start makes
// all earlier answers void, and the place in the list moves only when a page has come.
import {startTransition, useEffect, useLayoutEffect, useMemo, useRef, useState} from 'react';
import {
  checkedPage,
  FIRST_PLACE,
  type IdOf,
  ownId,
  PAGE_SIZE,
  type PagingRules,
  type Place,
  placeAfter,
  withoutRepeats,
} from '@/api/paging';
import type {Id} from '@/api/records';
import {useRetryOnReturn} from '@/components/hooks/useRetryOnReturn';
import {wantedUntil} from '@/store/askWorker';
import {untilAborted} from '@/utils/untilAborted';
import type {PagedListState} from './pagedListState';

type Load = 'first' | 'refresh' | 'more';

export type PageRequest = Place & {
  limit: number;
  isRefresh: boolean;
  isLoadMore: boolean;
  /** Says no once the list has started anew or is gone, for a load that keeps more than its items. */
  isLatest: () => boolean;
  /** Fires then, for a load that asks its worker only after a pause: see `wantedUntil`. */
  signal: AbortSignal;
};

type PagedListOptions<Item> = PagingRules<Item> & {
  /** A rejection, or anything but a list, is a failed page. */
  load: (request: PageRequest) => Promise<Item[] | null | undefined>;
  /** Plain data, such as a search text with its filters. When it changes, the list starts empty. */
  key?: unknown;
  /** While it is false, the list is empty and asks for nothing. */
  enabled?: boolean;
  /** By default the `id` of the item. */
  idOf?: IdOf<Item>;
};

type EditablePagedList<Item> = PagedListState<Item> & {
  /** Reads the first page anew without an indicator; the items stay until it has come. */
  reload: () => Promise<void>;
  setItems: (edit: (items: Item[]) => Item[]) => void;
  update: (id: Id, change: Partial<Item>) => void;
  /** For an item that the service has dropped too: the next page begins one place earlier. */
  remove: (id: Id) => void;
  /** Moves the next page one place earlier, for a screen that keeps the items itself. */
  stepBack: () => void;
};

type State<Item> = {items?: Item[]; running?: Load; hasFailed?: boolean; hasEnded?: boolean};

const NONE: never[] = [];

export function usePagedList<Item>(options: PagedListOptions<Item>): EditablePagedList<Item> {
  const {enabled = true} = options;
  const key = JSON.stringify([options.key, enabled]);
  const fresh: State<Item> = enabled ? {running: 'first'} : {};
  const [state, setState] = useState(fresh);
  const [shownKey, setShownKey] = useState(key);
  if (shownKey !== key) {
    setShownKey(key);
    setState(fresh);
  }

  const latest = useRef(options);
  useLayoutEffect(() => {
    latest.current = options;
  });
  const [{restart, stop, ...actions}] = useState(() => createPager(() => latest.current, setState));
  // biome-ignore lint/correctness/useExhaustiveDependencies: each key has a list of its own
  useLayoutEffect(() => stop, [key, stop]);
  // biome-ignore lint/correctness/useExhaustiveDependencies: each key has a list of its own
  useEffect(() => restart(), [key, restart]);
  useRetryOnReturn(Boolean(state.hasFailed), actions.retry);

  // biome-ignore lint/correctness/useExhaustiveDependencies: the actions never change
  return useMemo(
    () => ({
      ...actions,
      items: state.items ?? NONE,
      isLoading: state.running === 'first' && !state.items,
      isRefreshing: state.running === 'refresh',
      isLoadingMore: state.running === 'more',
      hasFailed: Boolean(state.hasFailed),
      hasEnded: Boolean(state.hasEnded),
    }),
    [state],
  );
}

function createPager<Item>(
  options: () => PagedListOptions<Item>,
  setState: (change: (state: State<Item>) => State<Item>) => void,
) {
  /** There is none before the first page has come, and none after the last. */
  let next: Place | undefined;
  let running: {kind: Load; stop: () => void} | undefined;
  let failed: Load | undefined;
  /** The end was reached while the first page was read anew: the next one comes after that. */
  let isMoreWished = false;

  async function run(kind: Load) {
    const {load, idOf, enabled = true, ...rules} = options();
    const isLoadMore = kind === 'more';
    const place = isLoadMore ? next : FIRST_PLACE;
    if (!enabled || !place) return;
    if (isLoadMore && running) {
      isMoreWished = running.kind !== 'more';
      return;
    }
    isMoreWished = !isLoadMore && (isMoreWished || running?.kind === 'more');
    const wanted = new AbortController();
    const own = {kind, stop: () => wanted.abort()};
    const isLatest = () => running === own;
    running?.stop();
    running = own;
    failed = undefined;
    setState(state => ({...state, running: kind, hasFailed: false}));

    const limit = rules.pageSize ?? PAGE_SIZE;
    const {signal} = wanted;
    const isRefresh = kind === 'refresh';
    const request = {...place, limit, isRefresh, isLoadMore, isLatest, signal};
    const loading = wantedUntil(signal, async () => checkedPage(await load(request)));
    // A load that nobody wants any more may never settle.
    const page = await Promise.race([loading, untilAborted(signal)]).catch(() => undefined);
    if (!isLatest()) return;
    running = undefined;
    if (!page) {
      failed = kind;
      return setState(state => ({...state, running: undefined, hasFailed: true}));
    }

    // An item that was removed meanwhile has moved `next`.
    next = placeAfter(page, (isLoadMore && next) || place, rules);
    const hasEnded = !next;
    if (!isLoadMore) {
      setState(() => ({items: withoutRepeats(page, idOf), hasEnded}));
      if (isMoreWished) run('more');
      return;
    }
    // The user is scrolling: drawing the new rows must not hold up the finger.
    startTransition(() =>
      setState(({items = []}) => {
        const joined = withoutRepeats([...items, ...page], idOf);
        // A list that is given new items at its end asks for the next page at once.
        return {items: joined.length === items.length ? items : joined, hasEnded};
      }),
    );
  }

  const setItems = (edit: (items: Item[]) => Item[]) =>
    setState(state => ({...state, items: edit(state.items ?? [])}));
  const hasId = (item: Item, id: Id) => String((options().idOf ?? ownId)(item)) === String(id);
  function stepBack() {
    if (next) next = {...next, offset: Math.max(0, next.offset - 1)};
  }

  return {
    restart() {
      // A page of the old key may still be waiting to be drawn.
      setState(() => ({}));
      run('first');
    },
    stop() {
      running?.stop();
      next = running = failed = undefined;
      isMoreWished = false;
    },
    refresh: () => run('refresh'),
    reload: () => run('first'),
    loadMore() {
      run('more');
    },
    retry() {
      if (failed) run(failed === 'more' ? 'more' : 'first');
    },
    setItems,
    stepBack,
    update: (id: Id, change: Partial<Item>) =>
      setItems(items => items.map(item => (hasId(item, id) ? {...item, ...change} : item))),
    remove(id: Id) {
      stepBack();
      setItems(items => items.filter(item => !hasId(item, id)));
    },
  };
}
