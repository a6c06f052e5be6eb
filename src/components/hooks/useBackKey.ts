import {useAndroidBackHandler} from './useAndroidBackHandler';

/** While the screen is in view, the back key does this in place of its default step. */
export function useBackKey(onPress: () => unknown, componentId: string) {
  useAndroidBackHandler(() => {
    onPress();
    return true;
  }, componentId);
}
