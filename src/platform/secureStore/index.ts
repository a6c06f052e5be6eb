import {deleteItemAsync, getItemAsync, setItemAsync} from 'expo-secure-store';
import type {SecureStore} from './types';

export const secureStore: SecureStore = {
  isAvailable: true,
  get: key => getItemAsync(key),
  set: (key, value) => setItemAsync(key, value),
  delete: key => deleteItemAsync(key),
};
