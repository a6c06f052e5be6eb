import {onlineManager} from '@tanstack/react-query';
import {act, renderHook} from '@testing-library/react';
import {signedInAgain} from '@/session/endedSignIn';
import {useRetryOnReturn} from './useRetryOnReturn';

const comeBack = () => document.dispatchEvent(new Event('visibilitychange'));
function reconnect() {
  onlineManager.setOnline(false);
  onlineManager.setOnline(true);
}

it.each([
  ['she comes back', comeBack],
  ['the connection does', reconnect],
  ['she has signed in again', signedInAgain],
])('makes up for a failed read when %s, and only for that', (_case, happen) => {
  const retry = jest.fn();
  const {rerender, unmount} = renderHook(({hasFailed}) => useRetryOnReturn(hasFailed, retry), {
    initialProps: {hasFailed: false},
  });
  act(happen);
  expect(retry).not.toHaveBeenCalled();
  rerender({hasFailed: true});
  act(happen);
  expect(retry).toHaveBeenCalledTimes(1);
  unmount();
  happen();
  expect(retry).toHaveBeenCalledTimes(1);
});
