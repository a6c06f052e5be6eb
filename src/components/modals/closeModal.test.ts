/*
 * Plays the dismissal through a fake host, to check when `closeModal` calls back and that it
 * forgets an id afterwards.
 */
import {host} from '@/navigation/fakeHost';
import {deferred} from '@/testing/builders';
import {closeModal} from './closeModal';

jest.mock('@/platform/navigation', () => require('@/navigation/fakeHost'));

it('calls back once the modal is gone, for the first tap only', async () => {
  const fading = deferred<string>();
  // Stays pending until it is resolved below, which holds the modal in the middle of its fade.
  host.dismissModal.mockReturnValueOnce(fading.promise);
  const [first, second] = [jest.fn(), jest.fn()];
  const closed = closeModal('menu', first);
  await closeModal('menu', second);
  expect(first).not.toHaveBeenCalled();
  fading.resolve('menu');
  await closed;
  expect([first.mock.calls.length, second.mock.calls.length]).toEqual([1, 0]);
});

it('calls back for a modal that is gone already, and closes it when it is shown again', async () => {
  host.dismissModal.mockRejectedValueOnce(new Error('No modal is shown'));
  const then = jest.fn();
  await closeModal('menu', then);
  // Gets through only because the failed dismissal also took the id out of the closing set.
  await closeModal('menu', then);
  expect(then).toHaveBeenCalledTimes(2);
});
