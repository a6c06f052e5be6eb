import {useEffect} from 'react';
import {isGuest, isLogin, showLogin} from '@/navigation';
import {popScreen} from '@/navigation/popScreen';
import {Screens} from '@/navigation/Screens';
import {host} from '@/platform/navigation';

/**
 * The service has no cart and no orders for a guest, so she gets the sign-in in their place. When she
 * declines it, the screen closes.
 */
export const useSignInFirst = (componentId: string) =>
  useEffect(() => {
    if (isLogin()) return;
    showLogin();
    return host.onModalDismissed(({componentName}) => {
      if (componentName === Screens.LogIn && isGuest()) popScreen(componentId);
    });
  }, [componentId]);
