import {fastStore} from './fastStore';
import {AsyncStore} from './keyValueStore';

it('keeps the two stores of the browser apart, and the types of their values', async () => {
  fastStore.set('name', 'true');
  fastStore.set('done', true);
  await AsyncStore.setItem('name', 'Lan');

  expect(fastStore.getString('name')).toBe('true');
  expect(fastStore.getBoolean('name')).toBeUndefined();
  expect(fastStore.getBoolean('done')).toBe(true);
  expect(fastStore.getAllKeys()).toEqual(['name', 'done']);
  expect(await AsyncStore.getAllKeys()).toEqual(['name']);

  fastStore.delete('name');
  expect(await AsyncStore.getItem('name')).toBe('Lan');
});

it('tells that the store is full', async () => {
  jest.spyOn(Storage.prototype, 'setItem').mockImplementation(() => {
    throw new DOMException('full', 'QuotaExceededError');
  });
  expect(() => fastStore.set('a', 'b')).toThrow('full');
  await expect(AsyncStore.setItem('a', 'b')).rejects.toThrow('full');
});

it('works from memory where the browser forbids its storage', async () => {
  jest.spyOn(window, 'localStorage', 'get').mockImplementation(() => {
    throw new DOMException('forbidden', 'SecurityError');
  });
  await jest.isolateModulesAsync(async () => {
    const {AsyncStore: store} = jest.requireActual('./keyValueStore');
    await store.setItem('a', 'b');
    expect(await store.getItem('a')).toBe('b');
    expect(await store.getAllKeys()).toEqual(['a']);
  });
});
