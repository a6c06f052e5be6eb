import {AsyncStore} from '@/platform/keyValueStore';
import {FastStorage, migrateToFastStorage} from './FastStorage';

it('copies the entries, with the texts "true" and "false" as booleans', async () => {
  const entries = {yes: 'true', no: 'false', word: 'True', count: '12'};
  for (const [key, value] of Object.entries(entries)) await AsyncStore.setItem(key, value);
  await migrateToFastStorage();
  expect([FastStorage.getBoolean('yes'), FastStorage.getBoolean('no')]).toEqual([true, false]);
  expect([FastStorage.getString('word'), FastStorage.getString('count')]).toEqual(['True', '12']);
});

it('stops at the first entry that cannot be read', async () => {
  jest.spyOn(AsyncStore, 'getAllKeys').mockResolvedValue(['first', 'broken', 'last']);
  jest.spyOn(AsyncStore, 'getItem').mockImplementation(async key => {
    if (key === 'broken') throw new Error('unreadable');
    return key;
  });
  await expect(migrateToFastStorage()).rejects.toThrow('unreadable');
  expect([FastStorage.getString('first'), FastStorage.getString('last')]).toEqual([
    'first',
    undefined,
  ]);
});
