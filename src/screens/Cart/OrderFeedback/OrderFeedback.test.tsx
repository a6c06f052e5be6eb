import {act, fireEvent, screen} from '@testing-library/react';
import type {ApiResponse} from '@/api';
import {sendOrderFeedback} from '@/api/cart/requests';
import {anAnswer, aRefusal, deferred} from '@/testing/builders';
import {renderScreen} from '@/testing/renderScreen';
import {FeedBackCartModal} from '.';

jest.mock('@/platform/navigation', () => require('@/navigation/fakeHost'));
jest.mock('@/api/cart/requests', () => ({sendOrderFeedback: jest.fn()}));

const tap = (role: string, name: string) =>
  act(async () => fireEvent.click(screen.getByRole(role, {name})));
const chosen = () => screen.getByRole('radio', {checked: true}).textContent;
const open = () => renderScreen(<FeedBackCartModal componentId="feedback" orderId={896} />);

it('keeps an answer without words until it is accepted', async () => {
  jest
    .mocked(sendOrderFeedback)
    .mockResolvedValueOnce(aRefusal())
    .mockResolvedValue(anAnswer(null));
  const {unmount} = open();
  await tap('radio', 'Không hài lòng');
  await tap('button', 'Gửi góp ý');
  unmount();

  const again = open();
  expect(chosen()).toBe('Không hài lòng');
  await tap('button', 'Gửi góp ý');
  expect(sendOrderFeedback).toHaveBeenLastCalledWith({orderId: 896, type: 0});
  again.unmount();
  open();
  expect(chosen()).toBe('Hài lòng');
});

it('leaves the choice alone when it arrives while she is about to say why', async () => {
  const answer = deferred<ApiResponse<null>>();
  jest.mocked(sendOrderFeedback).mockReturnValueOnce(answer.promise);
  const {unmount} = open();
  await tap('radio', 'Không hài lòng');
  await tap('button', 'Gửi góp ý');
  unmount();

  open();
  await act(async () => answer.resolve(anAnswer(null)));
  expect(chosen()).toBe('Không hài lòng');
});
