import {useNavigationContext} from '@/navigation/NavigationContext';
import {useAndroidBackHandler} from './useAndroidBackHandler';

/**
 * Whatever leads back on a screen also hears the back key: headers, dialogs and sheets do so by
 * themselves. Of several, the one that came last is asked. Without a function, the key does its
 * default step.
 */
export function useBackKey(onPress?: () => unknown) {
  const {componentId} = useNavigationContext();
  useAndroidBackHandler(() => {
    onPress?.();
    return onPress !== undefined;
  }, componentId);
}
