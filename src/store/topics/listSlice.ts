// The slice of a list that several screens share. It keeps the pages; `usePagedList` asks for them.
import type {UnknownAction} from '@reduxjs/toolkit';
import type {ApiResponse} from '@/api';
import type {AppDispatch} from '..';

type Flags = {isLoading: boolean; isRefresh: boolean; isLoadMore: boolean};
type ListState<Name extends string, Item> = Flags & Record<Name, Item[]>;

type Types = Record<'load' | 'refresh' | 'loadMore' | 'success' | 'error', string>;

export type PageCallbacks<Item> = {
  /** Called before the page is in the store. */
  onSuccess?: (page: Item[]) => void;
  onError?: () => void;
};

type PageRequest<Item> = PageCallbacks<Item> & {
  start: UnknownAction;
  isLoadMore?: boolean;
  send: () => Promise<ApiResponse<Item[]>>;
};

const idle: Flags = {isLoading: false, isRefresh: false, isLoadMore: false};

/** `name` is the field of the slice, and of the success action, that holds the items. */
export function createListSlice<Name extends string, Item>(name: Name, types: Types) {
  type State = ListState<Name, Item>;
  const initialState = {...idle, [name]: [] as Item[]} as State;

  const actions = {
    loadData: () => ({type: types.load}),
    refreshData: () => ({type: types.refresh}),
    loadMoreData: () => ({type: types.loadMore}),
    loadDataSuccess: (page: Item[], isLoadMore: boolean) => ({
      type: types.success,
      [name]: page,
      isLoadMore,
    }),
    loadDataError: () => ({type: types.error}),
  };

  function reducer(state: State = initialState, action: UnknownAction): State {
    switch (action.type) {
      case types.load:
        return {...state, isLoading: true};
      case types.refresh:
        return {...state, isRefresh: true};
      case types.loadMore:
        return {...state, isLoadMore: true};
      case types.success: {
        const page = (action[name] ?? []) as Item[];
        return {...state, ...idle, [name]: action.isLoadMore ? [...state[name], ...page] : page};
      }
      case types.error:
        return {...state, ...idle};
      default:
        return state;
    }
  }

  let latest = 0;
  /**
   * A page that arrives after a newer request has started is dropped, and its asker told that there is
   * none: behind the first page of a refresh it would stand in the wrong place.
   */
  async function readPage(
    dispatch: AppDispatch,
    {start, isLoadMore = false, send, onSuccess, onError}: PageRequest<Item>,
  ) {
    const own = ++latest;
    dispatch(start);
    const answer = await send().catch(() => undefined);
    const isLatest = own === latest;
    if (isLatest && answer?.status === 1) {
      const page = answer.data ?? [];
      onSuccess?.(page);
      dispatch(actions.loadDataSuccess(page, isLoadMore));
    } else {
      onError?.();
      if (isLatest) dispatch(actions.loadDataError());
    }
  }

  return {actions, reducer, readPage};
}
