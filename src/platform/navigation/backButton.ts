import {BackHandler} from 'react-native';
import type {BackButtonOwner} from './backButtonOwner';
import type {Unsubscribe} from './types';

export function connectBackButton({goBack}: BackButtonOwner): Unsubscribe {
  const subscription = BackHandler.addEventListener('hardwareBackPress', goBack);
  return () => subscription.remove();
}
