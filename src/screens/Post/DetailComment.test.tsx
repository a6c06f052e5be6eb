import {fireEvent, screen} from '@testing-library/react';
import type {ReactElement} from 'react';
import {openCommentMenu} from '@/components/comments/openCommentMenu';
import {host} from '@/platform/navigation';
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
