/*
 * Checks that a search survives another one sent through the same store. The first request never
 * answers, so the expected user can come only from a later request for the same text.
 */
import {act} from '@testing-library/react';
import {searchUsers} from '@/api/search/requests';
import {initializeStore} from '@/store';
import {getSearchUsers} from '@/store/search/actions';
import {renderScreenHook} from '@/testing/renderScreen';
import {useUserSearch} from './useUserSearch';

jest.mock('@/api/search/requests');

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

it('finds the users though another screen searches meanwhile', async () => {
  jest
    .mocked(searchUsers)
    .mockReturnValueOnce(new Promise(() => {}))
    .mockImplementation(async ({userName}) => ({
      status: 1,
      data: [{id: 2, name: `${userName} Anh`}],
    }));
  const store = initializeStore();
  const {result} = renderScreenHook(() => useUserSearch('Lan'), {store});
  // 600 ms is past the hook's delay of 500, so its request is out before the other search begins.
  await act(() => jest.advanceTimersByTimeAsync(600));
  store.dispatch(getSearchUsers.request({userName: 'Hoa', offset: 0, limit: 20}));
  await act(() => jest.advanceTimersByTimeAsync(600));
  expect(result.current.items).toEqual([{id: 2, name: 'Lan Anh'}]);
});
