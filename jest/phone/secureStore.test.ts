import {setItemAsync} from 'expo-secure-store';
import {secureStore} from '@/platform/secureStore';
import {phone} from './standIns/storage';

const KEY = 'accessToken';

it('finds what an earlier version has written, from then on while the phone is locked too', async () => {
  await setItemAsync(KEY, 'earlier');
  expect(await secureStore.get(KEY)).toBe('earlier');
  phone.isLocked = true;
  expect(await secureStore.get(KEY)).toBe('earlier');

  await secureStore.set(KEY, 'later');
  expect(await secureStore.get(KEY)).toBe('later');
  await secureStore.delete(KEY);
  expect(await secureStore.get(KEY)).toBeNull();
});
