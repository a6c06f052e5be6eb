import {Alert} from 'react-native';
import {inFront} from '../returns';
import type {AlertContent} from './types';

/** Android never shows an alert that comes while she is elsewhere, such as that her account is gone. */
export const showAlert = ({title = '', message, buttons}: AlertContent): void =>
  inFront(() => Alert.alert(title, message, buttons));
