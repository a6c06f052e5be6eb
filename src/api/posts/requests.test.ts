/*
 * Runs the post and comment functions against a mocked transport and checks the calls they make
 * and what they do with the answers. Most cases pass through `sent`, which lists the calls of both
 * transports with shortened addresses. The groups about lost answers share a pattern: the write
 * fails, the later lookup gets prepared records, and the fake clock is moved on before the outcome
 * is read. They also count the writes, since a repeated one would post or delete twice.
 */
import {userLeft} from '@/session/owner';
import {Storage} from '@/session/Storage';
import {post} from '../client';
import {request} from '../request';
import {upLoadChatImage} from '../uploads';
import {
  type CommentRecord,
  deletePost,
  fetchPost,
  fetchPostComments,
  fetchPostRelated,
  fetchPostSuggestByTopic,
  fetchPostVideos,
  likeComment,
  likePost,
  type NewComment,
  sendComment,
  sendDeleteComment,
  updatePostLikedStatus,
} from '.';

// Jest lifts these mocks above the imports, so the functions under test receive them too.
jest.mock('../request', () => ({request: jest.fn()}));
jest.mock('../client', () => ({...jest.requireActual('../client'), post: jest.fn()}));
jest.mock('../uploads', () => ({upLoadChatImage: jest.fn()}));

/**
 * The greedy match cuts through the last `/api/`, so the expected paths don't depend on the host.
 */
const pathOf = (address: string) => address.replace(/^.*\/api\//, '');
/**
 * Calls of `request` come before those of `post`, whichever was made first.
 */
const sent = () =>
  [...jest.mocked(request).mock.calls, ...jest.mocked(post).mock.calls].map(
    ([address, ...rest]) => [pathOf(address), ...rest],
  );

beforeEach(() => {
  // This forgets the calls but keeps the implementations, so the default answers below are set
  // anew for each test.
  jest.clearAllMocks();
  jest.mocked(request).mockResolvedValue({status: 1, data: []});
  jest.mocked(post).mockResolvedValue({status: 1, data: null});
});

const comments = 'v1/posts/7/comments?offset=';

// Each row holds a title, a call and the one request expected from it. The like functions take the
// state before the tap: `likePost(7, false)` sends `isLike: 1`. A priority id is sent only when it
// is above 0 and the offset is 0.
it.each([
  ['a post without a source', () => fetchPost(7), ['v1/posts/7?srcScreen=']],
  [
    'a priority comment on the first page',
    () => fetchPostComments(7, 0, 'highlight', 25),
    [`${comments}0&limit=10&sortBy=highlight&commentId=25`],
  ],
  [
    'a priority comment on the next page',
    () => fetchPostComments(7, 10, 'newest', 25),
    [`${comments}10&limit=10&sortBy=newest`],
  ],
  [
    'no priority comment',
    () => fetchPostComments(7, 0, 'newest', 0),
    [`${comments}0&limit=10&sortBy=newest`],
  ],
  ['a like', () => likePost(7, false), ['v1/posts/7/like', 'POST', {isLike: 1}]],
  ['a like taken back', () => likePost(7, true), ['v1/posts/7/like', 'POST', {isLike: 0}]],
  ['the same by JSON', () => updatePostLikedStatus(7, true), ['v1/posts/7/like', {isLike: 0}]],
  ['a liked comment', () => likeComment(9, 1), ['v1/comments/9/like', {isLike: 1}]],
  ['a deletion', () => deletePost(7), ['posts/7', 'DELETE']],
  ['a deletion of a comment', () => sendDeleteComment(9), ['comment/9', 'DELETE']],
  ['for what is related', () => fetchPostRelated(7), ['posts/7/relate?limit=10&offset=0']],
  [
    'for others of a topic',
    () => fetchPostSuggestByTopic(3, 7),
    ['clubs/3/getPostSourceEditor?offset=0&limit=10&postIdExcept=7'],
  ],
  [
    'a comment of text only',
    () => sendComment({content: 'Chào mẹ'}, 7, 0),
    ['v1/posts/7/comment', 'POST', {answerContent: 'Chào mẹ'}],
  ],
])('sends %s', async (_what, call, expected) => {
  await call();
  expect(sent()).toEqual([expected]);
});

it('sends a photo by its stored name, and nothing when it could not be stored', async () => {
  const photo = {content: '', image: {uri: 'file:///a.jpg', ratio: 2}};
  jest.mocked(upLoadChatImage).mockResolvedValueOnce({data: {image_name: 'a1.jpg'}});
  await sendComment(photo, 7, 12, true);
  const body = {answerContent: '', image: 'a1.jpg', answerParentId: 12, isValidLocation: 1};
  expect(sent()).toEqual([['v1/posts/7/comment', 'POST', body]]);

  // Without an `image_name` the upload counts as failed and the comment is given up before its
  // request, so the count below still holds just the first comment.
  jest.mocked(upLoadChatImage).mockResolvedValueOnce({isOk: 0});
  await expect(sendComment(photo, 7)).rejects.toThrow();
  expect(request).toHaveBeenCalledTimes(1);
});

describe('a comment without an answer', () => {
  // Id 12 lies above the `newestId` of 10 that the tests pass, and user 42 is the one in
  // `Storage`, so this record fits as the lost comment.
  const own = {id: 12, user: {id: 42}, content: 'Cảm ơn'};
  beforeEach(() => {
    jest.useFakeTimers();
    Storage.user = {id: 42};
    // The ids and photo names already accounted for live in the module and outlast a test. Without
    // this reset, id 12, claimed in the first case, would be passed over in the later ones.
    userLeft();
  });
  afterEach(() => jest.useRealTimers());

  // Loses the answer to the POST and lets `service` answer the lookups. Gives the comment that was
  // found, or 'failed'.
  async function sendTo(service: (address: string) => CommentRecord[], parentId?: number) {
    jest
      .mocked(request)
      .mockImplementation(async (address, method) =>
        method === 'POST' ? Promise.reject() : {status: 1, data: service(address)},
      );
    // The catch is attached before the clock moves, so a rejection meanwhile isn't reported as
    // unhandled.
    const result = sendComment({content: 'Cảm ơn', newestId: 10}, 7, parentId).catch(
      () => 'failed',
    );
    await jest.advanceTimersByTimeAsync(60_000);
    expect(sent().filter(([, method]) => method === 'POST')).toHaveLength(1);
    return result;
  }

  // The failing rows each differ from `own` in one respect: an id of 9 that isn't above 10,
  // another user, or another text.
  it.each<[string, CommentRecord, unknown]>([
    ['has worked when it is there', own, own],
    ['has failed when only an older one says the same', {...own, id: 9}, 'failed'],
    ['has failed when somebody else says the same', {...own, user: {id: 5}}, 'failed'],
    ['has failed when only another one of hers is there', {...own, content: 'Dạ'}, 'failed'],
  ])('%s', async (_outcome, stored, result) => {
    expect(await sendTo(() => [stored])).toEqual(result);
  });

  it('is looked for among the last replies, which come oldest first', async () => {
    // With 45 replies and a page of 20, the last page starts at 45 - 20 = 25. Any other address
    // brings only the parent, whose id 3 is too low to match.
    const parent = {id: 3, numberReply: 45};
    const find = (address: string) =>
      address.includes('/3/replies?offset=25') ? [{id: 11}, own] : [parent];
    expect(await sendTo(find, 3)).toEqual(own);
  });

  // Two comments are on their way and the first loses its answer. In the first row the second
  // one's answer claims id 12; in the second row no answer comes, and only the photo name b.jpg
  // shows whose record it is.
  it.each<[string, NewComment, CommentRecord | undefined]>([
    ['the same text that was answered', {content: 'Cảm ơn'}, own],
    ['a photo whose answer is slow', {content: 'Cảm ơn', image: {uri: 'file:///b.jpg'}}, undefined],
  ])('is not taken for %s', async (_other, comment, answer) => {
    const photo = comment.image && {uri: 'file:///a.jpg'};
    const stored = {...own, image: comment.image && 'https://images.vn/b.jpg'};
    jest
      .mocked(upLoadChatImage)
      .mockImplementation(async ({uri}) => ({data: {image_name: uri.slice(-5)}}));
    let posts = 0;
    jest.mocked(request).mockImplementation(async (_address, method) => {
      if (method !== 'POST') return {status: 1, data: [stored]};
      posts += 1;
      if (posts === 1) throw undefined;
      return answer ? {status: 1, data: answer} : new Promise(() => {});
    });
    const lost = sendComment({content: 'Cảm ơn', image: photo, newestId: 10}, 7).catch(
      () => 'failed',
    );
    // Not awaited, because in the photo case its answer never comes.
    sendComment({...comment, newestId: 10}, 7);
    await jest.advanceTimersByTimeAsync(60_000);
    expect(await lost).toBe('failed');
  });
});

describe('a deletion of a comment without an answer', () => {
  beforeEach(() => jest.useFakeTimers());
  afterEach(() => jest.useRealTimers());

  const replies = (...ids: number[]) => ids.map(id => ({id}));
  // The columns are the parent's id, the newest top-level comments, the replies, and whether
  // comment 9 counts as deleted. Two replies against a `numberReply` of 2 prove that it is gone;
  // two against 30 prove nothing, so the deletion fails.
  it.each<[string, number | null, CommentRecord[], CommentRecord[], boolean]>([
    ['has worked when the comment is gone', null, [{id: 8}], [], true],
    ['has failed when the comment is there', null, [{id: 9}, {id: 8}], [], false],
    ['has worked when the reply is gone', 3, [{id: 3, numberReply: 2}], replies(4, 5), true],
    ['has worked when the last reply is gone', 3, [{id: 3, numberReply: 0}], [], true],
    ['has worked when the whole thread is gone', 3, [{id: 8}], [], true],
    ['has failed when the reply is there', 3, [{id: 3, numberReply: 3}], replies(4, 5, 9), false],
    ['has failed when not all replies came', 3, [{id: 3, numberReply: 30}], replies(4, 5), false],
  ])('%s', async (_outcome, parentId, page, thread, hasWorked) => {
    jest.mocked(request).mockImplementation(async (address, method) => {
      if (method === 'DELETE') throw new Error('Network Error');
      return {status: 1, data: address.includes('/3/replies') ? thread : page};
    });
    // Both outcomes become a boolean at once, so a rejection is handled before the clock moves.
    const end = sendDeleteComment(9, {postId: 7, parentId}).then(
      () => true,
      () => false,
    );
    await jest.advanceTimersByTimeAsync(60_000);
    expect(await end).toBe(hasWorked);
    expect(sent().filter(([, method]) => method === 'DELETE')).toHaveLength(1);
  });
});

// A refusal fails with the service's own message, or with its status when there is none. An
// accepted answer must still hold a list.
it.each([
  [{status: 0, msg: 'Bài đã khoá'}, 'Bài đã khoá'],
  [{status: 0}, 'status = 0'],
  [{status: 1, data: {}}, 'Wrong data type!'],
])('a list answered with %j fails', async (answer, message) => {
  jest.mocked(request).mockResolvedValue(answer);
  await expect(fetchPostRelated(7)).rejects.toThrow(message);
});

it('starts every page of videos with the post itself', async () => {
  // The two requests run side by side, so the mock tells them apart by address and not by order.
  const answerWith = (others: unknown) =>
    jest
      .mocked(request)
      .mockImplementation(async address =>
        address.includes('InSameClub') ? {data: others} : {data: {id: 7}},
      );
  answerWith([{id: 8}]);
  // The returned records carry further fields such as `readAt`, so only the ids are compared; the
  // number of records must still match.
  expect(await fetchPostVideos(7, 20)).toMatchObject([{id: 7}, {id: 8}]);
  answerWith(null);
  expect(await fetchPostVideos(7)).toMatchObject([{id: 7}]);
});
