import {useDispatch} from 'react-redux';
import type {FoundUser} from '@/api/search/records';
import {usePagedList} from '@/components/lists/usePagedList';
import {askWorker, wantedUntil} from '@/store/askWorker';
import {getSearchUsers} from '@/store/search/actions';
import {sleep} from '@/utils/timing';

/** In milliseconds: a search goes out when the typing has paused for so long. */
const SEARCH_DELAY = 500;

/** The users whose name holds the text. Each text has a list of its own, from its first page. */
export function useUserSearch(userName: string) {
  const dispatch = useDispatch();
  return usePagedList({
    key: userName,
    enabled: userName !== '',
    endsOn: 'emptyPage',
    async load({offset, limit, signal}) {
      await sleep(SEARCH_DELAY);
      // She has typed on.
      if (signal.aborted) return;
      return wantedUntil(signal, () =>
        askWorker<FoundUser[]>(callbacks =>
          dispatch(getSearchUsers.request({userName, offset, limit, ...callbacks})),
        ),
      );
    },
  });
}
