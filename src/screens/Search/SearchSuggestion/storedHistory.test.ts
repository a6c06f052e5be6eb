/*
 * Checks that the history survives simultaneous additions and unreadable stored data.
 */
import {SEARCH_HISTORY_DATA} from '@/config/constants/storedKeys';
import {AsyncStore} from '@/platform/keyValueStore';
import {addToHistory, readHistory} from './storedHistory';

const names = async () => (await readHistory()).map(({name}) => name);

it('keeps one entry for a text in any case, also when searches come at once', async () => {
  await AsyncStore.setItem(SEARCH_HISTORY_DATA, '[{"name":"cũ"}]');
  // The four additions start together but are stored in turn: "SỮA" replaces "Sữa" at the top, and
  // the single space counts as a text of its own.
  await Promise.all(['Sữa', 'bỉm', ' ', 'SỮA'].map(addToHistory));
  expect(await names()).toEqual(['SỮA', ' ', 'bỉm', 'cũ']);
});

it.each(['{', '{"name":"a"}', '[null,{"name":1},"a"]'])('starts anew from %s', async stored => {
  await AsyncStore.setItem(SEARCH_HISTORY_DATA, stored);
  expect(await names()).toEqual([]);
  await addToHistory('bỉm');
  expect(await names()).toEqual(['bỉm']);
});
