/** @jest-environment node */
import {allowRequestsTo} from '@/testing/network';
import {startService} from './server';

const PORT = 8526;
const API = `http://localhost:${PORT}`;
/**
 * A post that is there from the start; the comment tests below write under it.
 */
const POST = 3001;

let service: {close(): Promise<void>};
// One service, in this very process, serves all the tests, and what they write stays until it
// closes. A test that counts must therefore compare with an earlier count, or sign in with a
// number that no other test uses.
beforeAll(async () => {
  jest.spyOn(console, 'log').mockImplementation(() => {});
  service = await startService({port: PORT});
  allowRequestsTo(API);
});
afterAll(() => service.close());

/**
 * A body makes the call a POST, none makes it a GET; only DELETE has to be named. The HTTP status
 * is not looked at: the tests read the `status` field inside the JSON, where 1 means done and 0
 * refused.
 */
async function call(path: string, token?: string, body?: unknown, method = body ? 'POST' : 'GET') {
  const reply = await fetch(`${API}/${path}`, {
    method,
    headers: {'Content-Type': 'application/json', ...(token && {Authorization: `Bearer ${token}`})},
    body: body ? JSON.stringify(body) : undefined,
  });
  return reply.json();
}

/**
 * Signs in as a user would. `dev/codes` stands in for the text message: it gives the open codes by
 * phone number. A code works once, so each call asks for a new one first.
 */
async function signIn(phone: string): Promise<string> {
  await call(`api/v1/login/otp/createOtp?phone=${phone}`);
  const otp = (await call('dev/codes'))[phone];
  return (await call('api/users/auths', undefined, {authType: 'phone_otp', phone, otp})).data.token;
}

const commentsOf = async (token: string, query = 'sortBy=newest') =>
  (await call(`api/v1/posts/${POST}/comments?offset=0&limit=10&${query}`, token)).data;

it('shows one mother what another wrote, and lets only the writer take it back', async () => {
  const [lan, mai] = [await signIn('0911000001'), await signIn('0911000002')];
  const send = (token: string, body: object) => call(`api/v1/posts/${POST}/comment`, token, body);
  // The count may already include comments of other tests, so it is remembered here and compared
  // at the end, not expected to be a fixed number.
  const before = (await call(`api/v1/posts/${POST}`, mai)).data.numberComment;
  const {data: written} = await send(lan, {answerContent: 'Chào mẹ'});
  await send(mai, {answerContent: 'Chào em', answerParentId: written.id});

  const [newest] = await commentsOf(mai);
  expect(newest).toMatchObject({id: written.id, numberReply: 1, replies: [{content: 'Chào em'}]});
  await call(`api/v1/comments/${written.id}/like`, mai, {isLike: 1});
  // `isLike` belongs to the reader and `numberLike` to the comment: after Mai's like she gets 1
  // and 1, while Lan gets 0 and 1.
  expect((await commentsOf(mai))[0]).toMatchObject({isLike: 1, numberLike: 1});
  expect((await commentsOf(lan))[0]).toMatchObject({isLike: 0, numberLike: 1});

  const remove = (token: string) => call(`api/comment/${written.id}`, token, undefined, 'DELETE');
  // Mai's attempt has to come first: once Lan has removed the comment, a refusal would no longer
  // show that only the writer may do it.
  expect((await remove(mai)).status).toBe(0);
  expect((await remove(lan)).status).toBe(1);
  // Two comments were added and one was removed by its writer. The count is back where it was only
  // if the reply went along with it.
  expect((await call(`api/v1/posts/${POST}`, mai)).data.numberComment).toBe(before);
});

// The id 5 belongs to no comment: seeded ones start at a hundred times their post's id, and new
// ones lie above two billion.
it.each([
  ['without text or photo', {answerContent: '  '}],
  ['under a comment that is gone', {answerContent: 'Dạ', answerParentId: 5}],
  ['with a photo that is no stored name', {image: '../../secret.jpg'}],
])('refuses a comment %s', async (_what, body) => {
  const token = await signIn('0911000001');
  expect((await call(`api/v1/posts/${POST}/comment`, token, body)).status).toBe(0);
});

it('puts the comment that somebody was called to first, for a reply the one above it', async () => {
  const token = await signIn('0911000001');
  // Picks a comment from the second page, which wouldn't be on the first one by itself. Only
  // `commentId` can bring it there.
  const long = (await call('api/v1/posts/3010/comments?offset=10&limit=10', token)).data;
  const withReply = long.find(({numberReply}: {numberReply: number}) => numberReply > 0);
  const called = withReply.replies[0].id;
  // The id asked for is that of the reply, yet the page must begin with its parent, as replies are
  // shown inside their comment.
  const page = await call(
    `api/v1/posts/3010/comments?offset=0&limit=10&commentId=${called}`,
    token,
  );
  expect(page.data[0].id).toBe(withReply.id);
});

it('keeps hidden posts and blocked people out of one feed only', async () => {
  const [lan, mai] = [await signIn('0911000001'), await signIn('0911000002')];
  const feed = async (token: string) =>
    (await call('api/v1/feed/discoveryV2?offset=0&limit=20&tab=1', token)).data as {
      id: number;
      user: {id: number};
    }[];
  // Lan hides the first post and blocks the writer of the second, so one feed tests both rules.
  // Mai's feed must still begin with the very same post.
  const [first, second] = await feed(lan);
  await call(`api/v1/posts/${first?.id}/hide`, lan, {questionId: first?.id});
  await call(`api/v1/users/${second?.user.id}/block`, lan, {isBlock: 1});
  const left = await feed(lan);
  expect(left.some(({id, user}) => id === first?.id || user.id === second?.user.id)).toBe(false);
  expect((await feed(mai))[0]).toEqual(first);
});

it('counts the topics that a user follows', async () => {
  // No other test uses this number, so the user follows nothing yet and the counts 2 and 1 are
  // exact.
  const token = await signIn('0911000003');
  const follow = (clubId: number[], isFollow: number) =>
    call('api/clubs/updateFollow', token, {clubId, isFollow});
  expect((await follow([205, 206], 1)).data).toEqual({numberFollowTopic: 2});
  expect((await follow([205], 0)).data).toEqual({numberFollowTopic: 1});
  // There is no topic 1 to follow, so the call is refused and the list below still holds 206
  // alone.
  expect((await follow([1], 1)).status).toBe(0);
  const topics = (await call('api/clubs/features?limit=20&offset=0', token)).data;
  const followed = topics.filter(({isUserLiked}: {isUserLiked: number}) => isUserLiked);
  expect(followed.map(({id}: {id: number}) => id)).toEqual([206]);
});
