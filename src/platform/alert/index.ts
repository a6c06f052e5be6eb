import {Alert} from 'react-native';
import type {AlertContent} from './types';

export const showAlert = ({title = '', message, buttons}: AlertContent): void =>
  Alert.alert(title, message, buttons);
