import {useEffect} from 'react';
import {useDispatch} from 'react-redux';
import type {FoundUser} from '@/api/search/records';
import {useTimer} from '@/components/hooks/useTimer';
import {usePagedList} from '@/components/lists/usePagedList';
import {askWorker} from '@/store/askWorker';
import {getSearchUsers} from '@/store/search/actions';

/** In milliseconds: a search goes out when the typing has paused for so long. */
const SEARCH_DELAY = 500;

/** The users whose name holds the text. Each text has a list of its own, from its first page. */
export function useUserSearch(userName: string) {
  const dispatch = useDispatch();
  const timer = useTimer();
  // biome-ignore lint/correctness/useExhaustiveDependencies: another text cancels the waiting search
  useEffect(() => timer.stop, [userName]);

  return usePagedList({
    key: userName,
    enabled: userName !== '',
    endsOn: 'emptyPage',
    load: ({offset, limit}) =>
      askWorker<FoundUser[]>(callbacks => {
        const search = getSearchUsers.request({userName, offset, limit, ...callbacks});
        timer.start(() => dispatch(search), SEARCH_DELAY);
      }),
  });
}
