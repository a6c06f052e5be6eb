import {useEffect, useState} from 'react';
import {useDispatch, useSelector} from 'react-redux';
import {PAGE_SIZE} from '@/api/paging';
import {isLogin} from '@/navigation/guards';
import type {AppDispatch, RootState} from '@/store';
import {loadListFollowingUserData, pageOfPeople} from '@/store/profiles/follows';

/** Whoever follows more people is offered these. */
const MOST = 200;

/** The people to offer for a mention: those whom the device knows, while it reads who they are now. */
export function useFollowedUsers(isMentioning: boolean) {
  const dispatch = useDispatch<AppDispatch>();
  const users = useSelector((state: RootState) => state.followingUsers.data);
  const [isLoading, setIsLoading] = useState(false);

  useEffect(() => {
    if (!isMentioning || !isLogin()) return;
    let isOver = false;
    async function read() {
      for (let offset = 0; offset < MOST && !isOver; offset += PAGE_SIZE) {
        const place = {offset, limit: PAGE_SIZE};
        const page = await dispatch(pageOfPeople(loadListFollowingUserData, place));
        if (page.length < PAGE_SIZE) return;
      }
    }
    setIsLoading(true);
    read()
      .catch(() => {})
      .then(() => isOver || setIsLoading(false));
    return () => {
      isOver = true;
    };
  }, [dispatch, isMentioning]);

  return {users, isLoading};
}
