import {createMMKV} from 'react-native-mmkv';
import type {FastStore} from './types';

const store = createMMKV();

export const fastStore: FastStore = {
  set: (key, value) => store.set(key, value),
  getString: key => store.getString(key),
  getBoolean: key => store.getBoolean(key),
  delete: key => void store.remove(key),
  getAllKeys: () => store.getAllKeys(),
};
