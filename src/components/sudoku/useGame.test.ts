/*
 * Mounts the hook twice with one game id: the second mount must find the puzzle that the first one
 * stored, not draw another.
 */
import {renderHook, waitFor} from '@testing-library/react';
import {useGame} from './useGame';

it('goes on with the game that the player left', async () => {
  const first = renderHook(() => useGame('practice 1', 30));
  await waitFor(() => expect(first.result.current).toBeDefined());
  first.unmount();
  const second = renderHook(() => useGame('practice 1', 30));
  await waitFor(() => expect(second.result.current).toBeDefined());
  expect(second.result.current?.puzzle).toEqual(first.result.current?.puzzle);
});
