import {BackHandler} from 'react-native';
import type {BackButtonOwner} from './backButtonOwner';
import {createEvent} from './events';
import type {Unsubscribe} from './types';

const opened = createEvent<void>();

/** Android has opened the application again after the back key had closed it, though it ran on. */
export const onOpenedAgain = opened.listen;

let hasLeft = false;

export function connectBackButton({goBack}: BackButtonOwner): Unsubscribe {
  if (hasLeft) opened.raise();
  hasLeft = false;
  const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
    hasLeft = !goBack();
    return !hasLeft;
  });
  return () => subscription.remove();
}
