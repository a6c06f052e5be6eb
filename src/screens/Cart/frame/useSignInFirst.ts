import {useEffect} from 'react';
import {isLogin, showLogin} from '@/navigation';

/** The service has no cart and no orders for a guest, so she gets the sign-in in their place. */
export const useSignInFirst = () =>
  useEffect(() => {
    if (!isLogin()) showLogin();
  }, []);
