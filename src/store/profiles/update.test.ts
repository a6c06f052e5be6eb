/*
 * Checks that two profile changes made at once are sent one after the other, each with the name
 * that holds by then. The `put` of the service is mocked, while the store and the queue of changes
 * are real.
 */
import {put} from '@/api';
import {Storage} from '@/session/Storage';
import {sleep} from '@/utils/timing';
import {initializeStore} from '..';
import {update} from './update';

jest.mock('@/platform/navigation', () => require('@/navigation/fakeHost'));
jest.mock('@/api', () => ({...jest.requireActual('@/api'), put: jest.fn()}));

it('keeps a name that is still being saved when the introduction follows', async () => {
  const {dispatch} = initializeStore();
  Storage.user = {id: 42, name: 'Lan'};
  const sent: unknown[] = [];
  // The delay keeps the first change open while the second is dispatched.
  jest.mocked(put).mockImplementation(async (_address, body) => {
    sent.push(body);
    await sleep(5);
    return {status: 1, data: {id: 42, ...(body as object)}};
  });
  await Promise.all([dispatch(update({name: 'Lan Anh'})), dispatch(update({about: 'Chào'}))]);
  // The second body has the new name, so it was built after the first answer had been taken in.
  expect(sent).toEqual([{name: 'Lan Anh'}, {name: 'Lan Anh', about: 'Chào'}]);
  expect(Storage.user).toMatchObject({name: 'Lan Anh'});
});

it('saves a name whose answer was lost before the introduction that follows', async () => {
  const {dispatch} = initializeStore();
  Storage.user = {id: 42, name: 'Lan'};
  const saved = {status: 1, data: {id: 42, name: 'Lan Anh'}};
  // The first `put` is lost and its repeat succeeds, which makes three calls for two changes.
  jest.mocked(put).mockReset().mockRejectedValueOnce(undefined).mockResolvedValue(saved);
  const onError = jest.fn();
  await Promise.all([
    dispatch(update({name: 'Lan Anh'}, undefined, onError)),
    dispatch(update({about: 'Chào'}, undefined, onError)),
  ]);
  // A lost answer that the repeat makes good is never told to the screen.
  expect(onError).not.toHaveBeenCalled();
  expect(jest.mocked(put).mock.calls.map(([, body]) => body)).toEqual([
    {name: 'Lan Anh'},
    {name: 'Lan Anh'},
    {name: 'Lan Anh', about: 'Chào'},
  ]);
});
