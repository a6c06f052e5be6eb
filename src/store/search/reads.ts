// The search for topics, which needs no worker. It tells its caller first, and then the store.
import type {Dispatch} from '@reduxjs/toolkit';
import {listOf} from '@/api/records';
import type {FoundTopic} from '@/api/search/records';
import {searchTopics} from '@/api/search/requests';

export const loadSearchTopicData =
  (
    search: string,
    offset = 0,
    limit = 12,
    isLoadMore = false,
    onSuccess?: (topics: FoundTopic[]) => void,
    onError?: () => void,
  ) =>
  async (dispatch: Dispatch) => {
    dispatch({type: isLoadMore ? 'LOAD_MORE_SEARCH_GROUP' : 'LOADING_SEARCH_GROUP'});
    const answer = await searchTopics({limit, offset, search}).catch(() => undefined);
    const isAccepted = answer?.status === 1;
    if (isAccepted) onSuccess?.(listOf(answer.data));
    else onError?.();
    dispatch({type: `LOAD_SEARCH_GROUP_DATA_${isAccepted ? 'SUCCESS' : 'ERROR'}`});
  };
