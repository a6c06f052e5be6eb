import {loadAsync} from 'expo-font';
import type {LoadFontFiles} from './types';

export const loadFontFiles: LoadFontFiles = ({first, others}) => loadAsync({...first, ...others});
