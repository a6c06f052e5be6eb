import {APP_STACK_ID} from '@/config/constants/navigation';
import {backToTabRoot} from '@/navigation/tabs';
import {Storage} from '@/session/Storage';
import {useAndroidBackHandler} from './useAndroidBackHandler';

/** While the screen is in view, the back key selects the home tab. On that tab, it closes the screen. */
export const useBackKeyLeadsHome = (componentId: string) =>
  useAndroidBackHandler(() => {
    if (Storage.currentScreenStackId === APP_STACK_ID.feed) return false;
    backToTabRoot();
    return true;
  }, componentId);
