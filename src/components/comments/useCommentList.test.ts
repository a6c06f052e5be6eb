import {act, renderHook} from '@testing-library/react';
import {Refusal, refusalOf} from '@/api/envelope';
import type {CommentRecord} from '@/api/posts';
import {showToast} from '@/navigation';
import {Storage} from '@/session/Storage';
import {takeUnsent} from '@/session/unsent';
import {useUserActions} from '@/store/users/useUserActions';
import {deferred} from '@/testing/builders';
import {closeApp} from '@/testing/closeApp';
import {useCommentList} from './useCommentList';

jest.mock('@/store/users/useUserActions');
jest.mock('@/navigation', () => ({showToast: jest.fn(), requireLogin: (run: () => void) => run()}));

const userActions = {likeComment: jest.fn(), deleteComment: jest.fn()};
jest.mocked(useUserActions).mockReturnValue(userActions as never);

const start: CommentRecord[] = [{id: 5, replies: [{id: 6}], numberReply: 1}, {id: 4}];
const openList = () => renderHook(() => useCommentList(77, start)).result;
const idsOf = (comments?: CommentRecord[] | null) => comments?.map(({id}) => id);

beforeEach(() => {
  jest.clearAllMocks();
  Storage.user = {id: 1, name: 'Mai'};
});

it.each([
  ['a comment', 0, (list: CommentRecord[]) => list[0]],
  ['a reply', 5, (list: CommentRecord[]) => list[0]?.replies?.at(-1)],
])(
  'shows %s at once and keeps it under the id that the service gives',
  async (_, parentId, own) => {
    const list = openList();
    let store = (_stored: CommentRecord) => {};
    const send = jest.fn(() => new Promise<CommentRecord>(resolve => (store = resolve)));
    let sent: Promise<boolean> | undefined;
    act(() => {
      sent = list.current.actions.write({content: 'Chào'}, parentId, send);
    });
    expect(own(list.current.comments)).toMatchObject({content: 'Chào', isDisabled: true});
    expect(send).toHaveBeenCalledWith({content: 'Chào', newestId: 6}, parentId);
    await act(async () => store({id: 900}));
    expect(await sent).toBe(true);
    expect(own(list.current.comments)).toMatchObject({id: 900, isDisabled: false});
    expect(idsOf(start[0]?.replies)).toEqual([6]);
  },
);

it('knows the comments that the post previews before their list has come', () => {
  const {result: list} = renderHook(() => useCommentList(77, [], start));
  const send = jest.fn(() => new Promise<CommentRecord>(() => {}));
  act(() => void list.current.actions.write({content: 'Chào'}, 0, send));
  expect(send).toHaveBeenCalledWith({content: 'Chào', newestId: 6}, 0);
});

const failed = 'Đã xảy ra lỗi, xin hãy thử comment lại sau!';
const tooLong = 'Bình luận quá dài';
it.each([
  ['is refused', () => Promise.reject(new Refusal(tooLong)), tooLong],
  ['is refused without a word', () => Promise.reject(new Refusal(refusalOf({}))), failed],
  ['does not arrive', () => Promise.reject(new Error('Network Error')), failed],
  ['comes back without an id', () => Promise.resolve(null), failed],
])('takes a reply back that %s, and says why', async (_case, send, message) => {
  const list = openList();
  await act(async () => {
    expect(await list.current.actions.write({content: 'Chào'}, 5, send)).toBe(false);
  });
  expect(idsOf(list.current.comments[0]?.replies)).toEqual([6]);
  expect(showToast).toHaveBeenCalledWith({message});
});

it('shows a comment once that two pages hold, and a new reply behind the older ones', async () => {
  const list = openList();
  await act(async () => {
    await list.current.actions.write({content: 'Chào'}, 5, async () => ({id: 8}));
  });
  act(() => list.current.actions.addPage([{id: 4}, {id: 3}]));
  act(() => list.current.actions.addPage([{id: 6}, {id: 7}, {id: 8}], 5));
  expect(idsOf(list.current.comments)).toEqual([5, 4, 3]);
  expect(idsOf(list.current.comments[0]?.replies)).toEqual([6, 7, 8]);
});

it('likes and unlikes a reply, one after the other', async () => {
  const list = openList();
  const reply = () => list.current.comments[0]?.replies?.[0] as CommentRecord;
  const onSettled = jest.fn();
  const toggle = () => act(async () => list.current.actions.toggleLiked(reply(), 5, onSettled));
  const answer = (isStored: boolean) =>
    act(async () => userActions.likeComment.mock.lastCall[3](isStored));
  await toggle();
  expect(reply()).toMatchObject({isLike: 1, numberLike: 1});
  await toggle();
  expect(reply()).toMatchObject({isLike: 0, numberLike: 0});
  expect(userActions.likeComment.mock.calls).toEqual([[6, 77, 1, expect.any(Function)]]);
  await answer(true);
  expect(reply()).toMatchObject({isLike: 0, numberLike: 0});
  expect(userActions.likeComment.mock.lastCall).toEqual([6, 77, 0, expect.any(Function)]);
  expect(onSettled).not.toHaveBeenCalled();
  await answer(false);
  expect(reply()).toMatchObject({isLike: 1, numberLike: 1});
  expect(onSettled).toHaveBeenCalledTimes(1);
});

it.each([
  ['a comment', 5, null],
  ['a reply', 6, 5],
])('puts %s back that the service has kept', (_case, id, parentId) => {
  const list = openList();
  const onKept = jest.fn();
  act(() => list.current.actions.remove(id, parentId, {onKept}));
  expect(list.current.comments).not.toEqual(start);
  act(() => userActions.deleteComment.mock.lastCall[2]());
  expect(list.current.comments).toEqual(start);
  expect(onKept).toHaveBeenCalled();
});

it('leaves a comment on its way for the next start, and none that has arrived', async () => {
  const list = openList();
  const [first, second] = [deferred<CommentRecord>(), deferred<CommentRecord>()];
  const form = 'comment 77';
  await act(async () => {
    list.current.actions.write({content: 'một', form}, 0, () => first.promise);
    list.current.actions.write({content: 'hai', form}, 0, () => second.promise);
  });
  await act(async () => first.resolve({id: 900}));
  closeApp();
  expect([takeUnsent(form), takeUnsent(form)]).toEqual([{content: 'hai', form}, undefined]);
});
