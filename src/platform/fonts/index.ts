import {loadAsync} from 'expo-font';
import type {LoadFontFiles} from './types';

export const loadFontFiles: LoadFontFiles = ({first, next, others}) =>
  loadAsync({...first, ...next, ...others});
