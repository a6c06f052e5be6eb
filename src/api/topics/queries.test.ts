/*
 * Drives the follow hook against a mocked request module: the wanted state shows at once while the
 * request runs, stays after a success and is undone after a rejection.
 */
import {act, renderHook, waitFor} from '@testing-library/react';
import {useFollowTopic} from './queries';
import {followTopic} from './requests';

jest.mock('./requests');

it('follows a topic of which only the id is known, until the service refuses a change', async () => {
  const {result} = renderHook(() => useFollowTopic(5));
  jest.mocked(followTopic).mockResolvedValueOnce(undefined);
  act(() => result.current.toggleFollowTopic(true));
  expect(result.current).toMatchObject({isFollowed: true, isLoading: true});
  expect(followTopic).toHaveBeenLastCalledWith({topicIds: [5], newFollowStatus: true});
  await waitFor(() => expect(result.current.isLoading).toBe(false));

  // The first toggle left the topic followed, so asking for false differs from the current state
  // and gets past the hook's early return.
  jest.mocked(followTopic).mockRejectedValueOnce('no');
  act(() => result.current.toggleFollowTopic(false));
  expect(result.current.isFollowed).toBe(false);
  await waitFor(() => expect(result.current).toMatchObject({isFollowed: true, isLoading: false}));
});
