import {useEffect} from 'react';
import {useIsOpen} from '@/components/hooks/useIsOpen';
import {Storage} from '@/session/Storage';
import {leaveLogin} from '@/store/app';

/** Ends a sign-in under way when its screen closes. Returns whether the screen is still open. */
export function useLeavingLogin() {
  useEffect(() => () => void Storage.CentralStore.dispatch(leaveLogin()), []);
  return useIsOpen();
}
