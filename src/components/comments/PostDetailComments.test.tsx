import {QueryClient} from '@tanstack/react-query';
import {act, fireEvent, screen} from '@testing-library/react';
import {request} from '@/api/request';
import {renderScreen} from '@/testing/renderScreen';
import {commentKeys} from './cache/keys';
import {PostDetailComments} from './PostDetailComments';

jest.mock('@/platform/navigation', () => require('@/navigation/fakeHost'));
jest.mock('@/api/request', () => ({request: jest.fn()}));

it('offers to read the others again, below the one that was sent before they came', async () => {
  const queryClient = new QueryClient({
    defaultOptions: {queries: {retry: false, gcTime: Infinity}},
  });
  const own = {pages: [{comments: [{id: 2, content: 'Của em'}], isLast: true}], pageParams: [0]};
  queryClient.setQueryData(commentKeys.thread(7, 'highlight'), own, {updatedAt: 0});
  jest.mocked(request).mockRejectedValue(new Error('Network Error'));
  renderScreen(<PostDetailComments post={{id: 7}} onPressReply={() => {}} />, {queryClient});

  await screen.findByText('Thử lại');
  // A change of her own comment, such as a like, reads nothing.
  await act(async () => {
    queryClient.setQueryData(commentKeys.thread(7, 'highlight'), {...own}, {updatedAt: 0});
  });
  const retry = screen.getByText('Thử lại');
  screen.getByText('Của em');
  jest.mocked(request).mockResolvedValue({status: 1, data: [{id: 1, content: 'Của chị'}]});
  fireEvent.click(retry);
  await screen.findByText('Của chị');
  expect(screen.queryByText('Thử lại')).toBeNull();
  expect(screen.getAllByText(/^Của/).map(({textContent}) => textContent)).toEqual([
    'Của em',
    'Của chị',
  ]);
});
