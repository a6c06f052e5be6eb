/*
 * Checks who hears of a requested code when the screen closes or the number changes before the
 * answer. The network call is replaced by a promise which each test settles itself.
 */
import {act, renderHook} from '@testing-library/react';
import type {ApiResponse} from '@/api';
import {request} from '@/api/request';
import {anAnswer, deferred} from '@/testing/builders';
import {useCodeRequest} from './codeRequest';

jest.mock('@/platform/navigation', () => require('@/navigation/fakeHost'));
jest.mock('@/api/request');

/**
 * Asks at once and leaves the request pending. `answer` settles it inside `act`, so the hook's
 * follow-up steps have run before anything is expected.
 */
function askForCode(phone: string) {
  const answer = deferred<ApiResponse<null>>();
  jest.mocked(request).mockReturnValue(answer.promise);
  const onAnswer = jest.fn();
  const hook = renderHook(phone => useCodeRequest({phone, onAnswer}), {initialProps: phone});
  // Reads the hook's current result at each call, so after a rerender it asks for the new number.
  const ask = () => void hook.result.current.requestCode();
  ask();
  return {...hook, ask, onAnswer, answer: () => act(async () => answer.resolve(anAnswer(null)))};
}

it('opens nothing for who has left while she waited for the code', async () => {
  const {unmount, answer, onAnswer} = askForCode('0911111111');
  unmount();
  await answer();
  expect(onAnswer).not.toHaveBeenCalled();
});

it('sends one code to each number, and leads on for the corrected one only', async () => {
  // The mock is shared, and calls from the test before must not be counted.
  jest.mocked(request).mockClear();
  const {rerender, ask, answer, onAnswer} = askForCode('0911111111');
  // Dropped, as a code is already on its way to this number.
  ask();
  rerender('0922222222');
  ask();
  // Settles both requests, but the first was for a number no longer shown.
  await answer();
  const phones = jest
    .mocked(request)
    .mock.calls.map(([address]) => /phone=(\d+)/.exec(address)?.[1]);
  expect(phones).toEqual(['0911111111', '0922222222']);
  expect(onAnswer).toHaveBeenCalledTimes(1);
});
