import {useEffect, useState} from 'react';
import {useDispatch, useSelector} from 'react-redux';
import {PAGE_SIZE} from '@/api/paging';
import {isLogin} from '@/navigation/guards';
import type {AppDispatch, RootState} from '@/store';
import {loadListFollowingUserData} from '@/store/profiles/follows';

/** The people to offer for a mention. While the device knows none, a mention asks for them. */
export function useFollowedUsers(isMentioning: boolean) {
  const dispatch = useDispatch<AppDispatch>();
  const users = useSelector((state: RootState) => state.followingUsers.data);
  const [isLoading, setIsLoading] = useState(false);
  const isMissed = isMentioning && users.length === 0;

  useEffect(() => {
    if (!isMissed || !isLogin()) return;
    setIsLoading(true);
    dispatch(loadListFollowingUserData(0, PAGE_SIZE)).then(() => setIsLoading(false));
  }, [dispatch, isMissed]);

  return {users, isLoading};
}
