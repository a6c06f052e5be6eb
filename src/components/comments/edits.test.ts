import type {CommentRecord} from '@/api/posts';
import {
  addPage,
  addUnsent,
  confirmSent,
  countReplies,
  putBack,
  removeComment,
  setLiked,
} from './edits';

/** The service sends three of the five replies of the first comment. */
const start = (): CommentRecord[] => [
  {id: 3, numberReply: 5, replies: [{id: 31}, {id: 32}, {id: 33}]},
  {id: 2},
  {id: 1, isLike: 1, numberLike: 4},
];
const comment = {fakeId: 900, comment: {content: 'Chào mẹ'}};
const reply = {...comment, parentCommentId: 3};

type Edit = (comments: CommentRecord[]) => CommentRecord[];

it.each<[string, Edit, number[], number[], number]>([
  ['a new comment comes first', list => addUnsent(list, comment), [900, 3, 2, 1], [31, 32, 33], 5],
  ['a new reply comes last', list => addUnsent(list, reply), [3, 2, 1], [31, 32, 33, 900], 6],
  [
    'a stored comment takes the place of the unsent one',
    list => confirmSent(addUnsent(list, comment), comment, {id: 4}),
    [4, 3, 2, 1],
    [31, 32, 33],
    5,
  ],
  [
    'a stored reply takes the place of the unsent one',
    list => confirmSent(addUnsent(list, reply), reply, {id: 36}),
    [3, 2, 1],
    [31, 32, 33, 36],
    6,
  ],
  [
    'a stored comment that was read meanwhile stands there once',
    list => confirmSent(addUnsent([{id: 4}, ...list], comment), comment, {id: 4}),
    [4, 3, 2, 1],
    [31, 32, 33],
    5,
  ],
  [
    'a stored reply that the next page has brought stands there once',
    list =>
      confirmSent(addPage(addUnsent(list, reply), [{id: 34}, {id: 35}, {id: 36}], 3), reply, {
        id: 36,
      }),
    [3, 2, 1],
    [31, 32, 33, 34, 35, 36],
    6,
  ],
  ['a deleted comment goes', list => removeComment(list, 2), [3, 1], [31, 32, 33], 5],
  [
    'a deleted reply is counted no more',
    list => removeComment(list, 31, 3),
    [3, 2, 1],
    [32, 33],
    4,
  ],
  [
    'a reply that isn’t there changes no count',
    list => removeComment(list, 39, 3),
    [3, 2, 1],
    [31, 32, 33],
    5,
  ],
  [
    'a comment that was kept comes back to its place',
    list => putBack(removeComment(list, 2), list, 2),
    [3, 2, 1],
    [31, 32, 33],
    5,
  ],
  [
    'a reply that was kept comes back to its place',
    list => putBack(removeComment(list, 32, 3), list, 32, 3),
    [3, 2, 1],
    [31, 32, 33],
    5,
  ],
  [
    'a page that repeats comments adds the others',
    list => addPage(list, [{id: 1}, {id: 0}]),
    [3, 2, 1, 0],
    [31, 32, 33],
    5,
  ],
  [
    'a page of replies comes before what was written here',
    list => addPage(addUnsent(list, reply), [{id: 33}, {id: 34}], 3),
    [3, 2, 1],
    [31, 32, 33, 34, 900],
    6,
  ],
])('%s', (_rule, edit, ids, replyIds, count) => {
  const held = start();
  const comments = edit(held);
  expect(comments.map(({id}) => id)).toEqual(ids);
  const parent = comments.find(({id}) => id === 3) as CommentRecord;
  expect(parent.replies?.map(({id}) => id)).toEqual(replyIds);
  expect(countReplies(parent)).toBe(count);
  expect(held).toEqual(start());
});

it.each([
  ['a like', 2, 1, null, 1],
  ['a like of a reply', 31, 1, 3, 1],
  ['a like that is there already', 1, 1, null, 4],
  ['a like that is taken back', 1, 0, null, 3],
])('counts %s', (_what, id, isLike, parentId, numberLike) => {
  const comments = setLiked(start(), id, isLike, parentId);
  const all = comments.flatMap(one => [one, ...(one.replies ?? [])]);
  expect(all.find(one => one.id === id)).toMatchObject({isLike, numberLike});
});
