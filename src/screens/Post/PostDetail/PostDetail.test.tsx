/*
 * Opens a post that is already in the query cache, with an unsent comment waiting, and taps send
 * at once. The comment has to reach the request although no comment list has been loaded.
 */
import {QueryClient} from '@tanstack/react-query';
import {fireEvent, screen, waitFor} from '@testing-library/react';
import {postKeys} from '@/api/posts';
import {request} from '@/api/request';
import {Storage} from '@/session/Storage';
import {keepUnsent} from '@/session/unsent';
import {aPost} from '@/testing/builders';
import {renderScreen} from '@/testing/renderScreen';
import {PostDetail} from './PostDetail';

jest.mock('@/platform/navigation', () => require('@/navigation/fakeHost'));
jest.mock('@/api/request', () => ({request: jest.fn(async () => ({status: 1, data: []}))}));

it('sends what waits in its form at the first tap, before its comments are drawn', async () => {
  Object.assign(Storage, {isLogin: true, user: {id: 1}});
  // Must be kept before the screen is drawn, and under the name that PostView builds for its form
  // from the post's id.
  keepUnsent('comment 7', {content: 'Nhà em cũng thế', form: 'comment 7'});
  // Infinity keeps the seeded post from being collected and leaves no collection timer running.
  const queryClient = new QueryClient({defaultOptions: {queries: {gcTime: Infinity}}});
  queryClient.setQueryData(postKeys.detail(7), aPost({id: 7}));
  renderScreen(<PostDetail componentId="post" postId={7} />, {queryClient});

  fireEvent.click(screen.getByLabelText('Gửi bình luận'));
  await waitFor(() =>
    expect(jest.mocked(request).mock.calls).toContainEqual(
      expect.arrayContaining(['POST', {answerContent: 'Nhà em cũng thế'}]),
    ),
  );
});
