import {fireEvent, screen, within} from '@testing-library/react';
import type {CommentRecord} from '@/api/posts';
import {USER_TYPES} from '@/config/constants/users';
import {pushModal} from '@/navigation';
import {Storage} from '@/session/Storage';
import {renderScreen} from '@/testing/renderScreen';
import {openThread} from './openThread';
import {PostDetailCommentItem} from './PostDetailCommentItem';

jest.mock('./openThread', () => ({openThread: jest.fn()}));
jest.mock('@/navigation', () => ({
  pushModal: jest.fn(async () => {}),
  requireLogin: (run: () => void) => run(),
}));
jest.mock('@/navigation/routing', () => ({directMentionAndTag: jest.fn()}));

const DAY = 24 * 60 * 60;
const daysAgo = (days: number) => Math.floor(Date.now() / 1000) - days * DAY - 60;

const by = (name: string, type: number = USER_TYPES.normal) => ({id: 9, name, type});
const repliesOf = (count: number): CommentRecord[] =>
  Array.from({length: count}, (_, index) => ({id: 10 + index, user: by(`Mẹ ${index}`)}));

function show(comment: Partial<CommentRecord>, disabled = false) {
  const onPressReply = jest.fn();
  const record: CommentRecord = {id: 1, user: by('Lan'), content: 'Chào mẹ', ...comment};
  renderScreen(<PostDetailCommentItem comment={record} postId={7} {...{disabled, onPressReply}} />);
  return {record, onPressReply};
}

beforeEach(() => {
  jest.clearAllMocks();
  Storage.user = {id: 1};
});

it.each([
  [1, 1, 1, undefined],
  [2, 2, 2, undefined],
  [2, 7, 2, 'Xem thêm 5 bình luận'],
  [3, 7, 2, 'Xem thêm 5 bình luận'],
])('of %i replies out of %i it shows %i', (held, numberReply, shown, more) => {
  show({replies: repliesOf(held), numberReply});
  expect(screen.getAllByText(/^Mẹ \d$/)).toHaveLength(shown);
  expect(screen.queryByText(/^Xem thêm/)?.textContent).toBe(more);
});

it.each([0, 1])('an answer to the comment or to its only reply goes under the comment', place => {
  const replies = repliesOf(1);
  const {record, onPressReply} = show({replies, numberReply: 1});
  fireEvent.click(screen.getAllByText('Trả lời')[place] as HTMLElement);
  expect(onPressReply).toHaveBeenCalledWith([record, ...replies][place], record.id);
  expect(openThread).not.toHaveBeenCalled();
});

it('a longer conversation goes on on its own screen, with whom she answers', () => {
  const replies = repliesOf(2);
  const {record, onPressReply} = show({replies, numberReply: 2});
  fireEvent.click(screen.getAllByText('Trả lời')[2] as HTMLElement);
  expect(openThread).toHaveBeenCalledWith(7, record, replies[1]);
  expect(onPressReply).not.toHaveBeenCalled();
});

it('a comment on its way has no menu, and can be neither liked nor answered', () => {
  const {onPressReply} = show({isDisabled: true}, true);
  fireEvent.contextMenu(screen.getByText('Chào mẹ'));
  fireEvent.click(screen.getByText('Thích'));
  fireEvent.click(screen.getByText('Trả lời'));
  expect(screen.queryByText('Đã thích')).toBeNull();
  expect([pushModal, onPressReply].map(call => jest.mocked(call).mock.calls)).toEqual([[], []]);
});

it.each([
  [7, true],
  [8, false],
])('after %i days its date is shown: %s', (days, isShown) => {
  show({createAt: daysAgo(days)});
  expect(screen.queryByText(/^\d+ tháng/) !== null).toBe(isShown);
});

it.each([
  [USER_TYPES.normal, false],
  [USER_TYPES.student, false],
  [USER_TYPES.teacher, true],
  [undefined, true],
])('a writer of type %s has a tick: %s', (type, isMarked) => {
  show({user: {id: 9, name: 'Lan', type}});
  const author = within(screen.getByRole('link', {name: /^Lan/}));
  expect(author.queryByLabelText('Đã xác minh') !== null).toBe(isMarked);
});
