/*
 * Checks that both failure views call `onRetry` while the sign-in holds and show a modal instead
 * once it has ended. The mock counts add up over all four presses, so the order of the steps
 * matters.
 */
import {fireEvent, render, screen} from '@testing-library/react';
import {host} from '@/navigation/fakeHost';
import {leaveSignIn} from '@/navigation/signInAgain';
import {signInEnded} from '@/session/endedSignIn';
import {Storage} from '@/session/Storage';
import {LoadFailed, LoadFailedRow} from './LoadFailed';

jest.mock('@/platform/navigation', () => require('@/navigation/fakeHost'));

it('asks for a new sign-in, in place of another try, when the last one has ended', () => {
  host.isOpen.mockReturnValue(false);
  const retry = jest.fn();
  // Each view is unmounted after its press, or the next `getByText` could find two buttons.
  const pressRetry = (failure: typeof LoadFailed | typeof LoadFailedRow) => {
    const Failure = failure;
    const {unmount} = render(<Failure onRetry={retry} />);
    fireEvent.click(screen.getByText('Thử lại'));
    unmount();
    leaveSignIn();
    return [retry.mock.calls.length, host.showModal.mock.calls.length];
  };
  Storage.accessToken = 'old token';
  expect([pressRetry(LoadFailed), pressRetry(LoadFailedRow)]).toEqual([
    [1, 0],
    [2, 0],
  ]);
  // From here the retries stay at 2 while the modals go from 0 to 2.
  signInEnded('old token');
  expect([pressRetry(LoadFailed), pressRetry(LoadFailedRow)]).toEqual([
    [2, 1],
    [2, 2],
  ]);
});
