import {QueryClient} from '@tanstack/react-query';
import {fireEvent, screen, waitFor} from '@testing-library/react';
import type {ReactElement} from 'react';
import {commentKeys} from '@/components/comments/cache/keys';
import {openCommentMenu} from '@/components/comments/openCommentMenu';
import {host} from '@/platform/navigation';
import {Storage} from '@/session/Storage';
import {useUserActions} from '@/store/users/useUserActions';
import {renderScreen} from '@/testing/renderScreen';
import {DetailComment} from './DetailComment';

jest.mock('@/platform/navigation', () => require('@/navigation/fakeHost'));
jest.mock('@/components/comments/openCommentMenu', () => ({openCommentMenu: jest.fn()}));
jest.mock('@/store/users/useUserActions');
jest.mock('@/components/lists/PagedList', () => ({
  PagedList: ({ListHeaderComponent}: {ListHeaderComponent: ReactElement}) => ListHeaderComponent,
}));

beforeEach(() => jest.clearAllMocks());

it.each([
  ['accepted', 1, [['thread']]],
  ['refused', 2, []],
])('deleting its head closes a thread once that is %s', (_answer, callback, closed) => {
  const deleteComment = jest.fn();
  jest.mocked(useUserActions).mockReturnValue({deleteComment} as never);
  const head = {id: 5, content: 'Nhà em cũng thế'};
  renderScreen(<DetailComment componentId="thread" postId={7} comment={head} />);
  fireEvent.contextMenu(screen.getByText('Nhà em cũng thế'));
  jest.mocked(openCommentMenu).mock.lastCall?.[1]();
  expect(host.pop).not.toHaveBeenCalled();
  deleteComment.mock.lastCall?.[callback]();
  expect(jest.mocked(host.pop).mock.calls).toEqual(closed);
});

it.each([
  ['deletion', 'deleteComment', 1],
  ['like', 'likeComment', 3],
] as const)(
  'a %s that is stored after its thread was left reaches the post',
  async (_change, action, callback) => {
    Object.assign(Storage, {isLogin: true, user: {id: 1}});
    const userActions = {deleteComment: jest.fn(), likeComment: jest.fn()};
    jest.mocked(useUserActions).mockReturnValue(userActions as never);
    const queryClient = new QueryClient({defaultOptions: {queries: {gcTime: Infinity}}});
    const head = {id: 5, content: 'Nhà em cũng thế'};
    const thread = <DetailComment componentId="thread" postId={7} comment={head} />;
    const {unmount} = renderScreen(thread, {queryClient});
    if (action === 'likeComment') fireEvent.click(screen.getByText('Thích'));
    else {
      fireEvent.contextMenu(screen.getByText('Nhà em cũng thế'));
      jest.mocked(openCommentMenu).mock.lastCall?.[1]();
    }
    await waitFor(() => expect(userActions[action]).toHaveBeenCalled());
    unmount();
    const list = commentKeys.thread(7, 'highlight');
    queryClient.setQueryData(list, {pages: [], pageParams: []});
    userActions[action].mock.lastCall?.[callback](true);
    await waitFor(() => expect(queryClient.getQueryState(list)?.isInvalidated).toBe(true));
  },
);
