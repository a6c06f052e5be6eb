/*
 * Keeps the filters of a post search and loads its pages through the store. A filter change is
 * merged into the state, which disables the list until the filters have rested; after that `load`
 * sends the text, the page and the filters in one request. The reply feeds both the list and the
 * total beside it.
 */
import {useState} from 'react';
import {useDispatch} from 'react-redux';
import {listedPosts} from '@/api/posts/listed';
import type {FoundPosts, PostFilters, SearchTopic} from '@/api/search/records';
import {useHasRested} from '@/components/hooks/useHasRested';
import type {PageRequest} from '@/components/lists/usePagedList';
import {askWorker} from '@/store/askWorker';
import {getSearchPosts} from '@/store/search/actions';
import {isChildTopic} from '../searchTopic';
import {useSearchList} from './useSearchList';

const FILTER_PAUSE = 300;

/** The posts that match a text. A burst of filter changes empties the list and asks once. */
export function usePostSearch(searchText: string, searchTopic?: SearchTopic | null) {
  const dispatch = useDispatch();
  // The initialiser runs on the first render only, so a topic that changes later doesn't alter the
  // filters. The object is kept in state because the check for untouched filters compares
  // identity.
  const [firstFilters] = useState<PostFilters>(() =>
    isChildTopic(searchTopic) && searchTopic.id > 0 ? {topicIds: [searchTopic.id]} : {},
  );
  const [filters, setFilters] = useState(firstFilters);
  const [total, setTotal] = useState(0);
  const [hasAnswered, setHasAnswered] = useState(false);
  // The first filters skip the pause, so the first search starts at once. Any change makes a new
  // object and so has to wait, even if its values are the same.
  const isSettled = useHasRested(filters, FILTER_PAUSE) || filters === firstFilters;

  async function load({offset, limit, isLatest}: PageRequest) {
    const readAt = Date.now();
    const found = await askWorker<FoundPosts>(callbacks =>
      dispatch(
        getSearchPosts.request({search: searchText, offset, limit, ...filters, ...callbacks}),
      ),
    );
    setHasAnswered(true);
    // A reply that a newer request has overtaken must not overwrite the newer total.
    if (isLatest()) setTotal(found.total ?? 0);
    return listedPosts(found.posts, readAt);
  }

  const list = useSearchList({
    searchText,
    searchType: 'post',
    enabled: isSettled,
    endsOn: 'emptyPage',
    load,
  });

  return {
    list: {...list, isLoading: list.isLoading || !isSettled},
    total,
    /** The first page has come. */
    hasAnswered,
    changeFilters(change: PostFilters) {
      // Only the keys in `change` are replaced, so one filter can change without losing the
      // others.
      setFilters(before => ({...before, ...change}));
      setTotal(0);
    },
  };
}
